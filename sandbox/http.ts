import type { IncomingMessage, ServerResponse } from 'node:http';

export async function bodyOf(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks).toString();
}

export function send(response: ServerResponse, status: number, body: unknown) {
  response.writeHead(status, { 'Content-Type': 'application/json' });
  response.end(typeof body === 'string' ? body : JSON.stringify(body));
}

/** The application may come from another address than the sandbox's, and sends its cookies. */
export function letPagesAsk({ headers }: IncomingMessage, response: ServerResponse) {
  if (!headers.origin) return;
  response.setHeader('Access-Control-Allow-Origin', headers.origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  // As phones can: it tells by how much their clock is off.
  response.setHeader('Access-Control-Expose-Headers', 'Date');
  response.setHeader('Vary', 'Origin');
  const asked = headers['access-control-request-headers'];
  if (!asked) return;
  response.setHeader('Access-Control-Allow-Headers', asked);
  // Else every request of a measurement would wait for a question of the browser's own.
  response.setHeader('Access-Control-Max-Age', '7200');
}
