import {
  type AuthRoot,
  authSelectors,
  forgetFormerMember,
  formatTimestamp,
  loginSuccessAction,
  memberId,
  NavigationService,
  PopupManager,
  startTask,
  store,
} from '@/core';
import { changed } from './changes';
import { moneyInMotion } from './moneyInMotion';
import { type TextKey, translate } from './texts';
import { type Note, type OneWay, type Owner, untold } from './untold';

/** How each ended, in words for somebody who comes back. */
const words: Record<OneWay, { done: TextKey; inDoubt: TextKey }> = {
  payment: { done: 'untold.paid', inDoubt: 'untold.maybePaid' },
  pack: { done: 'untold.gotPack', inDoubt: 'untold.maybeGotPack' },
  pin: { done: 'untold.newPin', inDoubt: 'untold.maybeNewPin' },
  password: { done: 'untold.newPassword', inDoubt: 'untold.maybeNewPassword' },
  email: { done: 'untold.newEmail', inDoubt: 'untold.maybeNewEmail' },
};
const wordsOf = ({ what, isDone, at }: Note) =>
  translate(words[what][isDone ? 'done' : 'inDoubt'], { time: formatTimestamp(at) });

type Reader = {
  card?: { tokenValue?: string | null } | null;
  onCallback?: () => void;
  onGone?: () => void;
};

/** What can be looked up: how it is told, and where it is found. */
const found = {
  payment: {
    done: 'payment.paymentStatus.titleSuccess',
    inDoubt: 'payment.paymentStatus.titleUnconfirmed',
    unconfirmed: 'payment.paymentStatus.unconfirmed',
    look: 'payment.paymentStatus.viewTransactions',
    open: (note?: Note, card?: Reader['card']) =>
      NavigationService.navigate(
        'transactionHistoryScreen',
        card?.tokenValue ? { cardToken: card.tokenValue } : { notedCard: note?.card },
      ),
  },
  pack: {
    done: 'untold.pack.added',
    inDoubt: 'untold.pack.notConfirmed',
    unconfirmed: 'untold.pack.unconfirmed',
    look: 'untold.pack.viewWallet',
    open: () => NavigationService.navigate('WalletTab'),
  },
} as const;

const isFound = (what: OneWay): what is keyof typeof found => what in found;

/** Only a press says that it was read: the end of a session closes it too. */
function tellWhereFound(
  what: keyof typeof found,
  note: Note | undefined,
  message: string,
  forget: () => void,
  { card, onCallback, onGone }: Reader = {},
) {
  const { look, open, ...titles } = found[what];
  PopupManager.instance?.show({
    title: translate(titles[note?.isDone ? 'done' : 'inDoubt']),
    message,
    // A lost connection, which is what most answers are lost of, has a popup of its own.
    isToBeRead: true,
    confirmButton: {
      text: translate(look),
      onPress() {
        open(note, card);
        forget();
      },
    },
    cancelButton: {
      text: translate('close'),
      onPress() {
        onCallback?.();
        forget();
      },
    },
    onGone,
  });
}

/** Tells of a payment or a pack whose answer was lost. */
export function showUnconfirmed(note: Note | undefined, reader: Reader) {
  const what = note?.what === 'pack' ? 'pack' : 'payment';
  const forget = () => note && untold.forget(note);
  tellWhereFound(what, note, translate(found[what].unconfirmed), forget, reader);
}

/** Tells of what nobody has told yet, one after another, the oldest first. */
export function tellNext() {
  const [note] = untold.of(memberId());
  // What is under way now ends before its member's eyes.
  if (!note || moneyInMotion.isRunning()) return;
  const message = wordsOf(note);
  function goOn() {
    untold.forget(note!);
    tellNext();
  }
  if (isFound(note.what)) return tellWhereFound(note.what, note, message, goOn);
  PopupManager.instance?.show({
    message,
    isToBeRead: true,
    confirmButton: { text: translate('ok'), onPress: goOn },
  });
}

function tellWhoIsBack() {
  const isInDoubt = ({ what, isDone }: Note) => what === 'payment' && !isDone;
  if (untold.of(memberId()).some(isInDoubt)) changed('moneyUnconfirmed');
  tellNext();
}

/**
 * Tells members of what had left when they closed the application, or when their session ended: who is
 * signed in once there is something to draw a popup, and whoever signs in later.
 */
export function tellUntold() {
  tellWhoIsBack();
  startTask({ actionCreator: loginSuccessAction, effect: tellWhoIsBack });
  startTask({ actionCreator: forgetFormerMember, effect: untold.forgetAddresses });
}

/**
 * A till has taken the member's money, and what tells so has to wait: the session may end before. Gives the
 * function that says that the member knows.
 */
export function noteAsPaid(result: string) {
  const username = authSelectors.getUsername(store.getState<AuthRoot>());
  const note = untold.leaves('payment', { id: memberId(), username, result });
  untold.confirm(note);
  return () => untold.forget(note);
}

/** Whether its member is still to read of this payment. */
export const isNotedAsPaid = untold.hasResult;

/**
 * For who is refused with the old password or e-mail address: that a new one was on its way when the session
 * ended, and the new address.
 */
export function newSignInOf(username: string): { message: string; email?: string } {
  const notes = untold.signInOf(username);
  return {
    message: notes.map(wordsOf).join(' '),
    email: notes.findLast(({ email }) => email)?.email,
  };
}

/** A new password was set by a code: what is still to be told of the ones before no longer holds. */
export const forgetOlderPasswords = (owner: Owner) =>
  untold.passwordsOf(owner).forEach(untold.forget);
