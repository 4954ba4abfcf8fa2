import { simulate, simulated } from '../simulation';
import { TagFailure } from './TagFailure';
import type { Nfc, TagOptions } from './types';

export { TagFailure } from './TagFailure';
export type * from './types';

const state = () => simulated.get().nfc ?? 'missing';

/** Ends when the handle holds a tag to the phone. */
const tagIsThere = ({ signal }: TagOptions) =>
  new Promise<void>((resolve, reject) => {
    if (state() !== 'on') return reject(new Error('This phone has no NFC.'));
    const look = () => simulated.get().tag && resolve();
    simulated.subscribe(look);
    signal?.addEventListener('abort', () => reject(new TagFailure('cancelled')));
    look();
  });
const play = async () => (await import('./playedTag')).playedTag();

/** A page has none, but the handle plays it. */
export const nfc: Nfc = {
  state: async () => state(),
  follow(listener) {
    listener(state());
    return simulated.subscribe(() => listener(state()));
  },
  openSettings: async () => simulate({ nfc: 'on' }),
  async hold(_technologies, options = {}) {
    await tagIsThere(options);
    return play();
  },
  letGo: async () => undefined,
  async next(options = {}) {
    await tagIsThere(options);
    return (await (await play()).read()) ?? undefined;
  },
};
