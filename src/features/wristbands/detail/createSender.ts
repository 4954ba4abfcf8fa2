import isDeepEqual from 'fast-deep-equal';
import { sessionsEnded } from '@/api';
import { toastDanger } from '@/common-ui';
import { observable } from '@/platform/observable';
import { translate } from '../texts';
import type { Wristband } from '../wristband';
import { getDetailWristBand, setDetailWristBand } from '../wristbandCases';
import { requestOf, type Settings } from './settings';

type Sent = {
  bandId: NonNullable<Wristband['bandId']>;
  /** The record as it is at this moment. */
  itemNow: () => Wristband | undefined;
  changeItem: (changes: Partial<Wristband>) => void;
};

/** A switch is often pressed twice. */
const restMs = 500;

/**
 * Takes a wristband's settings to the server, one request after the other, so that the last thing set is
 * what holds. It goes on for a member who has left the screen, and ends with the session: nobody else sets
 * anything of this wristband.
 */
export function createSender({ bandId, itemNow, changeItem }: Sent) {
  /** Set, and not yet known to hold. */
  const wanted = observable<Partial<Settings>>({});
  let rest: ReturnType<typeof setTimeout> | undefined;
  let isSending = false;
  let isStopped = false;
  const session = sessionsEnded();
  const isOver = () => isStopped || session !== sessionsEnded();

  async function holds(record: Wristband, sent: Partial<Settings>): Promise<boolean> {
    const asked = requestOf({ ...record, ...sent });
    const outcome = await setDetailWristBand({ bandId, wristBandUpdateRequestDto: asked });
    if (outcome.kind === 'accepted') {
      changeItem(sent);
      return true;
    }
    // The member has been told.
    if (!('failure' in outcome) || isOver()) return false;
    // An answer that was lost may have been a good one.
    const now = outcome.kind === 'unknown' ? await getDetailWristBand({ bandId }) : outcome;
    if (now.kind === 'accepted') changeItem(now.result);
    if (now.kind === 'accepted' && isDeepEqual(requestOf(now.result), asked)) return true;
    if (now.kind === 'notSent') return false;
    toastDanger(translate('wallet.nfcDetail.unlinkError'));
    return false;
  }

  async function send() {
    clearTimeout(rest);
    rest = undefined;
    if (isSending) return;
    isSending = true;
    while (!rest && !isOver() && Object.keys(wanted.get()).length) {
      const sent = wanted.get();
      const record = itemNow();
      if (record) await holds(record, sent);
      // What was set again meanwhile goes out next.
      const later = Object.entries(wanted.get()).filter(
        ([name, value]) => sent[name as keyof Settings] !== value,
      );
      wanted.set(Object.fromEntries(later));
    }
    isSending = false;
  }

  function want(change: Partial<Settings>) {
    if (!isOver()) wanted.set({ ...wanted.get(), ...change });
  }
  return {
    wanted,
    setNow(change: Partial<Settings>) {
      want(change);
      void send();
    },
    setOnceAtRest(change: Partial<Settings>) {
      want(change);
      clearTimeout(rest);
      rest = setTimeout(() => void send(), restMs);
    },
    /** There is nothing left to set anything of. */
    stop() {
      isStopped = true;
      clearTimeout(rest);
      wanted.set({});
    },
  };
}
