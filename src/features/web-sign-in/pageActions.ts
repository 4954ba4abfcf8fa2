/** What the login page asks of the application, if anything. Whatever else it says stays its own. */
export function readAction(message: string): string | undefined {
  try {
    const { action } = JSON.parse(message) as { action?: unknown };
    return typeof action === 'string' && action ? action : undefined;
  } catch {
    return undefined;
  }
}
