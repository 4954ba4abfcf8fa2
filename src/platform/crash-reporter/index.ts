import { describe } from './describe';
import { service } from './service';
import type { CrashReport } from './types';

export type { CrashReport };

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
let sender: Sender | undefined = service?.send;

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

/** What ends the program is told by the system, too, with all that it says. */
function fit(error: unknown): unknown {
  if (!isCollecting || !sender) return error;
  const { name, message = '', stack } = describe(error);
  return Object.assign(new Error(message), { name, stack });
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
    before?.(fit(error), isFatal);
  });
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => report(reason, true),
  });
  globalThis.addEventListener?.('error', ({ error }) => report(error, true));
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) => report(reason, true));
}

/** Whoever takes the reports may fail, which is no reason for another one. */
const tell = (told?: Promise<unknown>) => void told?.catch(() => undefined);

/**
 * Tells a reporting service of errors, once collecting is switched on: that of the build, or one that was given
 * with `sendTo`. Without either nothing leaves the device.
 */
export const crashReporter = {
  sendTo: (send: Sender) => void (sender = send),
  setCollectionEnabled(isEnabled: boolean) {
    isCollecting = isEnabled;
    tell(service?.setCollectionEnabled(isEnabled));
    if (isEnabled) watchUncaughtErrors();
  },
  setAttribute(name: string, value: string) {
    attributes[name] = value;
    tell(service?.setAttribute(name, value));
  },
  /** The empty text forgets the member. */
  setUserId(id: string) {
    userId = id || undefined;
    tell(service?.setUserId(id));
  },
  recordError: (error: unknown) => report(error, false),
};
