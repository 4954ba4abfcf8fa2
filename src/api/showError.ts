import {
  __isQwvTenant,
  AppConfig,
  type AuthRoot,
  authSelectors,
  logger,
  loginSuccessAction,
  memberId,
  NavigationService,
  PopupManager,
  startTask,
  store,
  toMoneyString,
} from '@/core';
import { copyText } from '@/platform/clipboard';
import { changed } from './changes';
import { ErrorCodeHandling, type ErrorPopup, errorPopups } from './errorPopups';
import { MoneyUnconfirmed } from './errors';
import { getLimitFromCardType } from './limits';
import { moneyInMotion } from './moneyInMotion';
import type { ResponseEnvelope } from './registry';
import { sentPayment } from './sentPayment';
import { translate, type TextKey } from './texts';
import { type Outcome, statusCodeOf } from './withInvoke';

type Card = {
  tokenValue?: string | null;
  accountType?: string | null;
  currency?: string | null;
};

export type ErrorOptions = {
  /** What OK leads on to, as a rule a step back. */
  onCallback?: () => void;
  /** The popup has gone, whatever closed it. Runs at once where there is nothing to tell. */
  onGone?: () => void;
  /** The card that the failed operation was made with. */
  card?: Card | null;
  isPaymentFlow?: boolean;
  /** For a failure without a text of its own: the server's in place of the general one. */
  useServerMessage?: boolean;
};

const failureTitle = 'payment.paymentStatus.titleFailed';

function fallback({ statusCode }: ResponseEnvelope, { isPaymentFlow }: ErrorOptions): ErrorPopup {
  if (!isPaymentFlow) return { message: 'validationMessages.standard007', goesOn: true };
  const message: TextKey =
    statusCode === ErrorCodeHandling.ACCOUNT_DEACTIVATED
      ? 'validationMessages.standard064'
      : 'otherMessages.errorOtherFailedReason';
  return { message, title: failureTitle, goesOn: true };
}

type Named = { limit?: string | number | null; currency?: string | null };

/** The limit that the server names, else the one that is set for the card; none when neither is. */
function limitText(result: unknown, kind: NonNullable<ErrorPopup['limit']>, card?: Card | null) {
  const { limit, currency }: Named = (Array.isArray(result) ? result[0] : result) ?? {};
  const ownCurrency = card?.currency || authSelectors.getCurrency(store.getState<AuthRoot>());
  const symbol = (limit && currency) || ownCurrency || '';
  if (limit && typeof limit === 'string') return `${symbol} ${limit}`.trim();
  const figure = Number(limit) || getLimitFromCardType(card?.accountType || 'VP')[kind];
  return figure ? toMoneyString(figure, { symbol, forceDecimalDigits: !__isQwvTenant }) : undefined;
}

function messageOf(failure: ResponseEnvelope, popup: ErrorPopup, options: ErrorOptions): string {
  const { result } = failure as { result?: { maximumNumberOfCreditCard?: number } | null };
  const isGeneral = popup.message === 'validationMessages.standard007';
  // The words of an error of our own are for the log.
  const isOwn = failure instanceof Error;
  if (isGeneral && options.useServerMessage && !isOwn && failure.message) return failure.message;
  if (!popup.limit)
    return translate(popup.message, { numberCards: result?.maximumNumberOfCreditCard || 1 });
  const limit = limitText(result, popup.limit, options.card);
  return limit ? translate(popup.message, { limit }) : translate('validationMessages.standard007');
}

/** What support can find the request by. Codes made of words say nothing that the text doesn't. */
function errorCodeLine({ statusCode, trace }: ResponseEnvelope): string {
  const value = trace?.traceId || statusCode;
  const isNumeric = !Number.isNaN(Number(statusCode));
  return AppConfig.SHOW_ERROR_LOG && value && isNumeric ? translate('errorCode', { value }) : '';
}

function copyButton(failure: ResponseEnvelope, onCallback?: () => void) {
  const { status, statusCode, message, trace } = failure;
  const details = JSON.stringify({ status, code: statusCode, statusCode, message, trace });
  return {
    text: translate('btnCopyError'),
    onPress() {
      copyText(details).catch((error: Error) => logger.error('Copying failed:', error.message));
      onCallback?.();
    },
  };
}

function showUnconfirmed({ card, onCallback, onGone }: ErrorOptions) {
  // Only a press says that it was read: the end of a session closes it too.
  const member = memberId();
  PopupManager.instance?.show({
    title: translate('payment.paymentStatus.titleUnconfirmed'),
    message: translate('payment.paymentStatus.unconfirmed'),
    // A lost connection, which is what most answers are lost of, has a popup of its own.
    isToBeRead: true,
    confirmButton: {
      text: translate('payment.paymentStatus.viewTransactions'),
      onPress() {
        sentPayment.settled(member);
        NavigationService.navigate('transactionHistoryScreen', {
          cardToken: card?.tokenValue ?? undefined,
        });
      },
    },
    cancelButton: {
      text: translate('close'),
      onPress() {
        sentPayment.settled(member);
        onCallback?.();
      },
    },
    onGone,
  });
}

/** Whether the server's code says more to a member than that something failed. */
export const hasOwnWords = (outcome: Outcome<unknown>) =>
  String(statusCodeOf(outcome)) in errorPopups;

/**
 * Tells the member in one popup what a use case failed of. Every outcome can be handed over as it is:
 * where nothing failed, or the member knows already, nothing is shown.
 */
export function showError(outcome: Outcome<unknown>, options: ErrorOptions = {}) {
  if (!('failure' in outcome)) return options.onGone?.();
  if (outcome.failure instanceof MoneyUnconfirmed) return showUnconfirmed(options);

  const failure = outcome.failure as ResponseEnvelope;
  const popup = errorPopups[failure.statusCode ?? ''] ?? fallback(failure, options);
  const codeLine = errorCodeLine(failure);
  function goOn() {
    if (popup.changes) changed(popup.changes);
    if (popup.goesOn) options.onCallback?.();
  }
  PopupManager.instance?.show({
    title: popup.title && translate(popup.title),
    message: messageOf(failure, popup, options) + codeLine,
    confirmButton: { text: translate('ok'), onPress: goOn },
    cancelButton: codeLine ? copyButton(failure, options.onCallback) : undefined,
    onBack: goOn,
    onGone: options.onGone,
  });
}

function tellOfSentPayment() {
  if (sentPayment.isInDoubt(memberId()) && !moneyInMotion.isRunning()) showUnconfirmed({});
}

/**
 * Tells the member of a payment that was under way when the application was closed: who is signed in once
 * there is something to draw a popup, and whoever signs in later.
 */
export function tellOfSentPayments() {
  tellOfSentPayment();
  startTask({ actionCreator: loginSuccessAction, effect: tellOfSentPayment });
}
