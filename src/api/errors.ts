import { appEvents } from '@/core';
import type { ResponseEnvelope } from './registry';
import type { Note } from './untold';

/** Server codes that code compares; those with a popup text of their own stand with the popups. */
export const ErrorCodeString = {
  INVALID_TOKEN_OR_DEVICE_ID: 'invalid_token_or_device_id',
  SESSION_TIMEOUT: 'session_timeout',
  OLD_PASSWORD_NOT_MATCH: 'OLD_PASSWORD_NOT_MATCH',
  LIMIT_AMOUNT_LOAD_DAILY: 'limit_amount_load_daily',
  LIMIT_AMOUNT_HOLD: 'limit_amount_hold',
  LIMIT_TRANSACTION_MONTHLY: 'limit_transaction_monthly',
  LIMIT_TRANSACTION_DAILY: 'limit_transaction_daily',
  NOT_ENOUGH_MONEY: 'not_enough_money',
  CREDIT_CARD_LOAD_EXCEEDED: 'credit_card_load_exceeded',
  INVALID_AMOUNT: 'invalid_amount',
  CARD_NOT_EXIST: 'CARD_NOT_EXIST',
  LIMIT_CONTRA_AMOUNT_HOLD: 'limit_contra_amount_hold',
  SANDDOLLAR_LIMIT_CONTRA_AMOUNT_HOLD: 'sanddollar_limit_contra_amount_hold',
  EMAIL_INVALID: '1111011',
  PASSWORD_INVALID: '1111013',
  VERIFICATION_CODE_NOT_EXPIRE: '1111014',
  USER_DEACTIVATED: '1010020',
  VERSION_UPDATED: 'version_updated',
} as const;

export const BaseException = {
  REQUEST_TIME_OUT: 'REQUEST_TIME_OUT',
  UNAUTHORIZED: 'UNAUTHORIZED',
  UNEXPECTED_ERROR: 'UNEXPECTED_ERROR',
  EXP_TOKEN: 'EXP_TOKEN',
  MAX_RETRIES_EXCEEDED: 'MAX_RETRIES_EXCEEDED',
  NETWORK_ERROR: 'NETWORK_ERROR',
} as const;

export const HttpStatusCode = {
  OK: 200,
  CREATED: 201,
  ACCEPTED: 202,
  BAD_REQUEST: 400,
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  REQUEST_TIMEOUT: 408,
  TOO_MANY_REQUESTS: 429,
  INTERNAL_SERVER_ERROR: 500,
  NOT_IMPLEMENTED: 501,
  BAD_GATEWAY: 502,
  SERVICE_UNAVAILABLE: 503,
  GATEWAY_TIMEOUT: 504,
  HTTP_VERSION_NOY_SUPPORTED: 505,
} as const;

export const ErrorEvents = {
  LOST_CONNECT: 'app-store/lost-connect-to-internet',
  UNEXPECTED_ERROR: 'app-store/unexpected-error',
  EXP_TOKEN: 'app-store/exp-token',
  LOGOUT: 'app-store/logout-application',
  SHOW_MESSAGE_ERROR: 'app-store/show-message-error',
} as const;

type ErrorEventHandlers = { [Key in keyof typeof ErrorEvents]?: (payload: unknown) => void };

const subscriptions: { remove: () => void }[] = [];

/** The one place that listens to error events for the whole application. */
export const ErrorEventsSubscriptions = {
  registerEvent(handlers: ErrorEventHandlers) {
    for (const [key, handler] of Object.entries(handlers))
      subscriptions.push(
        appEvents.addListener(ErrorEvents[key as keyof typeof ErrorEvents], handler),
      );
  },
  destroyAllEvent() {
    subscriptions.splice(0).forEach((subscription) => subscription.remove());
  },
};

/** A request that brought back no usable envelope. */
export type ErrorGraphQL = { graphQLError: true; error: Error };

/** What a use case failed of. */
export type Failure = ResponseEnvelope | ErrorGraphQL | Error;

export const instanceOfErrorGraphQL = (value: object): value is ErrorGraphQL =>
  'graphQLError' in value;

/**
 * Why a use case never reached the server, or had no say there. The member knows already. Only what is
 * "toldLater" may have been done: its session ended before its answer was there.
 */
export type NotSentReason =
  'offline' | 'sessionOver' | 'toldLater' | 'updateRequired' | 'moneyInMotion' | 'notRecognised';

/** Thrown by a step of a use case, it ends the whole as not sent. */
export class NotSent extends Error {
  constructor(readonly reason: NotSentReason) {
    super(`Not sent: ${reason}`);
  }
}

/** A request left, and its answer never came. */
export class NoAnswer extends Error {}

/** The server broke off while it carried a request out: what it had done by then isn't known. */
export class BrokenOff extends Error {}

/** The failure of a payment that may have been carried out: it must not be called failed. */
export class MoneyUnconfirmed extends Error {
  /** With the note that goes once the member has read of it. */
  constructor(readonly note?: Note) {
    super('The payment may have been carried out');
  }
}
