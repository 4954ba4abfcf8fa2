import isDeepEqual from 'fast-deep-equal';
import { answers, sessionsEnded } from '@/api';
import { toastDanger } from '@/common-ui';
import { observable } from '@/platform/observable';
import { translate } from '../texts';
import type { Wristband } from '../wristband';
import { getDetailWristBand, setDetailWristBand } from '../wristbandCases';
import { requestOf, type Settings } from './settings';

type BandId = NonNullable<Wristband['bandId']>;
type ChangeItem = (changes: Partial<Wristband>) => void;

/** A switch is often pressed twice. */
const restMs = 500;

/**
 * Takes a wristband's settings to the server, one request after the other, so that the last thing set is
 * what holds. It goes on for a member who has left the screen, and ends with the session: nobody else sets
 * anything of this wristband.
 */
function createSender(bandId: BandId) {
  let changeItem: ChangeItem = () => undefined;
  /** Set, and not yet known to hold. */
  const wanted = observable<Partial<Settings>>({});
  let rest: ReturnType<typeof setTimeout> | undefined;
  let isSending = false;
  let isStopped = false;
  const session = sessionsEnded();
  const isOver = () => isStopped || session !== sessionsEnded();

  const tellFailure = () => toastDanger(translate('wallet.nfcDetail.unlinkError'));

  async function take(sent: Partial<Settings>) {
    // It may have been switched off on another phone, because it was lost.
    answers.outdate();
    const before = await getDetailWristBand({ bandId });
    if (isOver()) return;
    if (before.kind !== 'accepted') return void ('failure' in before && tellFailure());
    const asked = requestOf({ ...before.result, ...sent });
    const outcome = await setDetailWristBand({ bandId, wristBandUpdateRequestDto: asked });
    if (outcome.kind === 'accepted') return changeItem({ ...before.result, ...sent });
    // The member has been told.
    if (!('failure' in outcome) || isOver()) return;
    // An answer that was lost may have been a good one.
    const now = outcome.kind === 'unknown' ? await getDetailWristBand({ bandId }) : outcome;
    if (now.kind === 'accepted') changeItem(now.result);
    const isTaken = now.kind === 'accepted' && isDeepEqual(requestOf(now.result), asked);
    if (!isTaken && now.kind !== 'notSent') tellFailure();
  }

  async function send() {
    clearTimeout(rest);
    rest = undefined;
    if (isSending) return;
    isSending = true;
    while (!rest && !isOver() && Object.keys(wanted.get()).length) {
      const sent = wanted.get();
      await take(sent);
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
    isOver,
    /** The page that shows the wristband now. */
    shownBy: (page: ChangeItem) => void (changeItem = page),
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

const senders = new Map<BandId, ReturnType<typeof createSender>>();

/**
 * A wristband has one, also when its page is opened again: two of them would each lay their own change over
 * the record from before the other's.
 */
export function senderOf(bandId: BandId, changeItem: ChangeItem) {
  const known = senders.get(bandId);
  const sender = known && !known.isOver() ? known : createSender(bandId);
  senders.set(bandId, sender);
  sender.shownBy(changeItem);
  return sender;
}
