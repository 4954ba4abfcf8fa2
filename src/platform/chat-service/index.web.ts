import { hosted } from './hosted';
import { standIn } from './standIn';
import type { ChatService } from './types';

export * from './types';

/** The sandbox plays the service too. Its tokens are addresses. */
export const chatService: ChatService = {
  open: (token, listener) => (/^https?:/.test(token) ? standIn : hosted).open(token, listener),
};
