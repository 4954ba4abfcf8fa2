import { logger } from '@/core';
import type { CommandTechnology, TagOptions } from '@/platform/nfc';
import { unlessCancelled, withTag } from './withTag';

/** Bytes to send, or milliseconds to wait. */
export type TagCommand =
  { type: 'command'; payload: number[] } | { type: 'delay'; payload: number };

type Step = { cmdIdx: number; commands: TagCommand[]; responses: number[][] };
type CommandOptions = TagOptions & {
  /** What it returns is done in a command's place: some depend on the answers before. */
  before?: (step: Step) => TagCommand | undefined | Promise<TagCommand | undefined>;
};

const delay = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Runs commands one after the other: whether all were, and what the tag has answered. */
async function exchange(
  technology: CommandTechnology,
  commands: TagCommand[],
  { before, ...options }: CommandOptions = {},
): Promise<[isDone: boolean, responses: number[][]]> {
  const responses: number[][] = [];
  const isDone = await unlessCancelled(
    withTag({
      technologies: [technology],
      options,
      async work(held) {
        for (const [cmdIdx, command] of commands.entries()) {
          const { type, payload } = (await before?.({ cmdIdx, commands, responses })) ?? command;
          // Never the bytes: a command may hold a tag's password.
          logger.info('Tag command', cmdIdx + 1, 'of', commands.length);
          if (type === 'delay') await delay(payload);
          else responses.push(await held.send(technology, payload));
        }
        return true;
      },
    }),
    false,
  );
  return [isDone, responses];
}

export const customTransceiverNfcA = (commands: TagCommand[], options?: CommandOptions) =>
  exchange('NfcA', commands, options);
export const customTransceiveIsoDep = (commands: TagCommand[], options?: TagOptions) =>
  exchange('IsoDep', commands, options);
export const customTransceiveNfcV = (commands: TagCommand[], options?: TagOptions) =>
  exchange('NfcV', commands, options);
