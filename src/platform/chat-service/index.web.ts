import { hosted, hostedThrough, type Library } from './hosted';
import { Client } from './standIn';
import type { ChatService } from './types';

export * from './types';

const played = hostedThrough(async () => ({ Client }) as unknown as Library);

/** The sandbox plays the service too. Its tokens are addresses. */
export const chatService: ChatService = {
  open: (token, listener) => (/^https?:/.test(token) ? played : hosted).open(token, listener),
};
