import { createListenerMiddleware } from '@reduxjs/toolkit';
import { logger } from '../logger/logger';

/**
 * Runs what an action starts, after every slice has seen the action. One that fails is logged and
 * stops no other.
 */
export const taskRunner = createListenerMiddleware({
  onError: (error) => logger.error('A task failed:', (error as Error | undefined)?.message),
});

/** Features register what they do on an action with this. */
export const startTask = taskRunner.startListening;
