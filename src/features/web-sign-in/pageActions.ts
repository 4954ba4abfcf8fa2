/** What the login page may ask of the application. */
const actions = ['signup', 'resetpassword', 'signinbiometric'] as const;
type Action = (typeof actions)[number];

/** Whatever else a page says is none of the application's business. */
export function readAction(message: string): Action | undefined {
  try {
    const { action } = JSON.parse(message) as { action?: unknown };
    return actions.find((known) => known === action);
  } catch {
    return undefined;
  }
}
