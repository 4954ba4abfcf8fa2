import { logger } from '@/core';
import { type HeldTag, nfc, type TagOptions, TagFailure, type TagTechnology } from '@/platform/nfc';
import { os } from '@/platform/os';
import { showPrompt } from '../prompt';

/** So long the prompt stays once the tag is done with. */
const promptStays = 800;

/** An iPhone has a sheet of its own while it waits for a tag; on Android the application shows one. */
export async function withPrompt<Result>(
  options: TagOptions,
  operation: (options: TagOptions) => Promise<Result>,
): Promise<Result> {
  if (os() === 'ios') return operation(options);
  const givenUp = new AbortController();
  const giveUp = () => givenUp.abort();
  options.signal?.addEventListener('abort', giveUp);
  const prompt = showPrompt(() => {
    giveUp();
    prompt.close();
  });
  try {
    return await operation({ ...options, signal: givenUp.signal });
  } finally {
    setTimeout(prompt.close, promptStays);
  }
}

export type Work<Result> = {
  technologies: TagTechnology[];
  options?: TagOptions;
  /** What an iPhone says in the end, and whether it does. */
  done?: (result: Result) => string | undefined;
  work: (tag: HeldTag) => Promise<Result>;
};

/** Waits for a tag, works with it, and lets it go whatever happens. */
export const withTag = <Result>({
  technologies,
  options = {},
  done = () => 'Success',
  work,
}: Work<Result>): Promise<Result> =>
  withPrompt(options, async (asked) => {
    let last: Parameters<typeof nfc.letGo>[0];
    try {
      const result = await work(await nfc.hold(technologies, asked));
      const message = done(result);
      if (message) last = { message };
      return result;
    } catch (error) {
      if (!(error instanceof TagFailure))
        last = { message: (error as Error).message, isProblem: true };
      throw error;
    } finally {
      await nfc.letGo(last).catch((error: Error) => logger.warn('The tag:', error.message));
    }
  });

/** What is left undone when the member cancels is no failure; everything else says what it is. */
export async function unlessCancelled<Result>(
  operation: Promise<Result>,
  unfinished: Result,
): Promise<Result> {
  try {
    return await operation;
  } catch (error) {
    if (error instanceof TagFailure) {
      if (error.reason === 'cancelled') return unfinished;
      throw new Error('NFC Session Timeout', { cause: error });
    }
    logger.warn('The tag:', (error as Error).message);
    throw new Error(`NFC Error: ${(error as Error).message}`, { cause: error });
  }
}
