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
import { type Note, type OneWay, untold } from './untold';

/** How each ended, in words for somebody who comes back. */
const words: Record<OneWay, { done: TextKey; inDoubt: TextKey }> = {
  payment: { done: 'untold.paid', inDoubt: 'untold.maybePaid' },
  pin: { done: 'untold.newPin', inDoubt: 'untold.maybeNewPin' },
  password: { done: 'untold.newPassword', inDoubt: 'untold.maybeNewPassword' },
  email: { done: 'untold.newEmail', inDoubt: 'untold.maybeNewEmail' },
};
const wordsOf = ({ what, isDone, at }: Note) =>
  translate(words[what][isDone ? 'done' : 'inDoubt'], { time: formatTimestamp(at) });

const titleOf = ({ isDone }: Partial<Note>) =>
  translate(`payment.paymentStatus.${isDone ? 'titleSuccess' : 'titleUnconfirmed'}`);

type Reader = {
  card?: { tokenValue?: string | null } | null;
  onCallback?: () => void;
  onGone?: () => void;
};

/** Only a press says that it was read: the end of a session closes it too. */
function tellOfPayment(
  title: string,
  message: string,
  forget: () => void,
  { card, onCallback, onGone }: Reader = {},
) {
  PopupManager.instance?.show({
    title,
    message,
    // A lost connection, which is what most answers are lost of, has a popup of its own.
    isToBeRead: true,
    confirmButton: {
      text: translate('payment.paymentStatus.viewTransactions'),
      onPress() {
        NavigationService.navigate('transactionHistoryScreen', {
          cardToken: card?.tokenValue ?? undefined,
        });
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

/** Tells of a payment whose answer was lost. */
export const showUnconfirmed = (note: Note | undefined, reader: Reader) =>
  tellOfPayment(
    titleOf({}),
    translate('payment.paymentStatus.unconfirmed'),
    () => note && untold.forget(note),
    reader,
  );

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
  if (note.what === 'payment') return tellOfPayment(titleOf(note), message, goOn);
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
