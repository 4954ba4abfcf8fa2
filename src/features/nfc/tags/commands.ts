import { logger } from '@/core';
import type { CommandTechnology, TagOptions } from '@/platform/nfc';
import { unlessCancelled, withTag } from './withTag';

/** Bytes to send, or milliseconds to wait. */
export type TagCommand =
  { type: 'command'; payload: number[] } | { type: 'delay'; payload: number };

type Step = { cmdIdx: number; commands: TagCommand[]; responses: number[][] };
type Exchanged = [isDone: boolean, responses: number[][]];
type DoneOptions = TagOptions & {
  /** Hears of it while the tag is still held. */
  done?: (exchanged: Exchanged) => void;
};
type CommandOptions = DoneOptions & {
  /** What it returns is done in a command's place: some depend on the answers before. */
  before?: (step: Step) => TagCommand | undefined | Promise<TagCommand | undefined>;
};

const delay = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Runs commands one after the other: whether all were, and what the tag has answered. */
async function exchange(
  technology: CommandTechnology,
  commands: TagCommand[],
  { before, done, ...options }: CommandOptions = {},
): Promise<Exchanged> {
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
        done?.([true, responses]);
        return true;
      },
    }),
    false,
  );
  return [isDone, responses];
}

export const customTransceiverNfcA = (commands: TagCommand[], options?: CommandOptions) =>
  exchange('NfcA', commands, options);
export const customTransceiveIsoDep = (commands: TagCommand[], options?: DoneOptions) =>
  exchange('IsoDep', commands, options);
export const customTransceiveNfcV = (commands: TagCommand[], options?: DoneOptions) =>
  exchange('NfcV', commands, options);
