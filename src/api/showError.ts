import {
  __hasDecimals,
  AppConfig,
  type AuthRoot,
  authSelectors,
  logger,
  PopupManager,
  store,
  toMoneyString,
} from '@/core';
import { copyText } from '@/platform/clipboard';
import { changed } from './changes';
import { ErrorCodeHandling, type ErrorPopup, errorPopups } from './errorPopups';
import { MoneyUnconfirmed } from './errors';
import { getLimitFromCardType } from './limits';
import type { ResponseEnvelope } from './registry';
import { isFormerMembers } from './session';
import { showUnconfirmed } from './tellUntold';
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
  /** No other popup takes its place before it was read. */
  isToBeRead?: boolean;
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
  return figure ? toMoneyString(figure, { symbol, forceDecimalDigits: __hasDecimals }) : undefined;
}

function messageOf(failure: ResponseEnvelope, popup: ErrorPopup, options: ErrorOptions): string {
  const { result } = failure as { result?: { maximumNumberOfCreditCard?: number } | null };
  const isGeneral = popup.message === 'validationMessages.standard007';
  // The words of an error of our own are for the log. A record of ours is for the member: it has no code at all.
  const isForLog = failure instanceof Error;
  const said = failure.message || failure.clientMessage;
  const isWanted = (isGeneral && options.useServerMessage) || !('statusCode' in failure);
  if (isWanted && !isForLog && said) return said;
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

/** Whether the server's code says more to a member than that something failed. */
export const hasOwnWords = (outcome: Outcome<unknown>) =>
  String(statusCodeOf(outcome)) in errorPopups;

/**
 * Tells the member in one popup what a use case failed of. Every outcome can be handed over as it is:
 * where nothing failed, or the member knows already, nothing is shown.
 */
export function showError(outcome: Outcome<unknown>, options: ErrorOptions = {}) {
  if (!('failure' in outcome) || isFormerMembers(outcome.failure)) return options.onGone?.();
  const { failure: failed } = outcome;
  if (failed instanceof MoneyUnconfirmed) return showUnconfirmed(failed.note, options);

  const failure = failed as ResponseEnvelope;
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
    isToBeRead: options.isToBeRead,
    onGone: options.onGone,
  });
}
