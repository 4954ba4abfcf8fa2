import { describe, type Description } from './describe';

export type CrashReport = Description & {
  time: number;
  /** Nothing caught it. */
  isFatal: boolean;
  userId?: string;
  attributes: Record<string, string>;
};

type Sender = (report: CrashReport) => unknown;
type PhoneErrors = {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void;
};

type PhoneEngine = {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }): void;
};

const attributes: Record<string, string> = {};
let userId: string | undefined;
let isCollecting = false;
let isWatching = false;
let sender: Sender | undefined;

function report(error: unknown, isFatal: boolean) {
  if (!isCollecting || !sender) return;
  try {
    const sent = sender({
      ...describe(error),
      time: Date.now(),
      isFatal,
      userId,
      attributes: { ...attributes },
    });
    Promise.resolve(sent).catch(() => undefined);
  } catch {
    // A report that can't be sent is no reason for another one.
  }
}

function watchUncaughtErrors() {
  if (isWatching) return;
  isWatching = true;
  const { ErrorUtils, HermesInternal } = globalThis as {
    ErrorUtils?: PhoneErrors;
    HermesInternal?: PhoneEngine;
  };
  const before = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal) => {
    report(error, true);
    before?.(error, isFatal);
  });
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => report(reason, true),
  });
  globalThis.addEventListener?.('error', ({ error }) => report(error, true));
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) => report(reason, true));
}

/**
 * Tells a reporting service of errors, once collecting is switched on and a build has attached a sender
 * with `sendTo`. Without one nothing leaves the device.
 */
export const crashReporter = {
  sendTo: (send: Sender) => void (sender = send),
  setCollectionEnabled(isEnabled: boolean) {
    isCollecting = isEnabled;
    if (isEnabled) watchUncaughtErrors();
  },
  setAttribute: (name: string, value: string) => void (attributes[name] = value),
  /** The empty text forgets the member. */
  setUserId: (id: string) => void (userId = id || undefined),
  recordError: (error: unknown) => report(error, false),
};
