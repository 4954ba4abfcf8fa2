import options from 'build-options';
import { hosted } from './hosted';
import { standIn } from './standIn';
import type { ChatService } from './types';

export * from './types';

/** In development the sandbox plays the service. Its tokens are addresses. */
export const chatService: ChatService = {
  open: (token, listener) =>
    (options.isSteerable && /^https?:/.test(token) ? standIn : hosted).open(token, listener),
};
