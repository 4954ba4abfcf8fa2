import type { ServerResponse } from 'node:http';
import type { World } from '.';
import type { Member } from './members';

/** As a phone gets it: every value is text. */
type PushMessage = { title: string; body: string; data: Record<string, string> };

/** Where browsers listen that play a device, by its token. */
const listening = new Map<ServerResponse, string>();

export function hearPushes(deviceToken: string, response: ServerResponse) {
  response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  response.flushHeaders();
  listening.set(response, deviceToken);
  response.on('close', () => listening.delete(response));
}

export function pushToDevices(tokens: Set<string | undefined>, message: PushMessage) {
  for (const [response, token] of listening)
    if (tokens.has(token)) response.write(`data: ${JSON.stringify(message)}\n\n`);
}

/** Reaches the devices on which the member is signed in. */
export function pushTo({ sessions }: World, member: Member, message: PushMessage) {
  const open = sessions.filter((session) => session.member === member && session.to > Date.now());
  pushToDevices(new Set(open.map(({ deviceToken }) => deviceToken)), message);
}
