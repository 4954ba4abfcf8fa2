import { playedToken, simulated } from '../simulation';
import type { SoundReceiver } from './types';

/** A page has none, but the handle plays one. */
export const soundReceiver: SoundReceiver = {
  isAvailable: () => !!simulated.get().soundReceiver,
  listen({ onHeard, onFailed, onCancelled }) {
    return playedToken.subscribe((played) => {
      if (played === 'noise') onFailed(new Error('Nothing could be made of the sound.'));
      else if (played === 'cancel') onCancelled();
      else if (played) onHeard(played.token);
    });
  },
};
