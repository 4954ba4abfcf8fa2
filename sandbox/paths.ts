import type { IncomingMessage, ServerResponse } from 'node:http';
import type { createControl } from './control';
import type { World } from './world';

export type Visit = {
  world: World;
  control: ReturnType<typeof createControl>;
  request: IncomingMessage;
  response: ServerResponse;
  url: URL;
};

/** What features serve beside the platform's API, by the first part of the path. */
export const paths = new Map<string, (visit: Visit) => Promise<unknown> | unknown>();
