import { logger } from '@/core';
import { push } from '@/platform/push';
import { hasLeft } from './arrival';

/** Called before any screen: a phone may start the program only to deliver such a message. */
export const announceMessages = () =>
  push
    .announceMessages(async (message) => {
      if (hasLeft()) return undefined;
      // The first screen does without the words.
      const { announcementOf } = await import('./announcing');
      return announcementOf(message);
    })
    .catch(({ message }: Error) => logger.error('Messages will not be announced:', message));
