import { TurboModuleRegistry } from 'react-native';
import type { NfcTech } from 'react-native-nfc-manager';
import { os } from '../os';
import { observable } from '../observable';
import { TagFailure } from './TagFailure';
import type { HeldTag, Nfc, NfcState, Tag, TagOptions } from './types';

export { TagFailure } from './TagFailure';
export type * from './types';

const switched = observable<NfcState | undefined>(undefined);

async function start() {
  // The library's own code fails where its native part is missing.
  if (!TurboModuleRegistry.get('NfcManager')) return undefined;
  const library = await import('react-native-nfc-manager');
  const { default: manager, NfcEvents } = library;
  if (!(await manager.isSupported())) return undefined;
  await manager.start();
  manager.setEventListener(NfcEvents.StateChanged, ({ state }) =>
    switched.set(state === 'on' ? 'on' : 'off'),
  );
  return library;
}

let started: ReturnType<typeof start> | undefined;
const findLibrary = () => (started ??= start().catch(() => (started = undefined)));

async function library() {
  const found = await findLibrary();
  if (!found) throw new Error('This phone has no NFC.');
  return found;
}

async function state(): Promise<NfcState> {
  const found = await findLibrary();
  if (!found) return 'missing';
  return (await found.default.isEnabled()) ? 'on' : 'off';
}

/** Runs what waits for a tag, and says in our words why there is none. */
async function waiting<Result>(
  { signal }: TagOptions,
  wait: () => Promise<Result>,
  giveUp: () => Promise<void>,
): Promise<Result> {
  const { NfcError } = await library();
  if (signal?.aborted) throw new TagFailure('cancelled');
  const onAbort = () => void giveUp().catch(() => undefined);
  signal?.addEventListener('abort', onAbort);
  try {
    return await wait();
  } catch (error) {
    if (error instanceof NfcError.UserCancel) throw new TagFailure('cancelled');
    throw error instanceof NfcError.Timeout ? new TagFailure('timeout') : error;
  } finally {
    signal?.removeEventListener('abort', onAbort);
  }
}

/** Android looks for none of them by itself in this mode: NFC-A, B, F and V. */
const everyKind = 0x1 | 0x2 | 0x4 | 0x8;

export const nfc: Nfc = {
  state,
  follow(listener) {
    void state().then(listener, () => listener('missing'));
    return switched.subscribe((now) => now && listener(now));
  },
  async openSettings() {
    await (await library()).default.goToNfcSetting();
  },

  async hold(technologies, options = {}) {
    const { default: manager } = await library();
    const { alertMessage } = options;
    await waiting(
      options,
      () => manager.requestTechnology(technologies as NfcTech[], { alertMessage }),
      () => manager.cancelTechnologyRequest(),
    );
    const handlers = {
      NfcA: manager.nfcAHandler,
      IsoDep: manager.isoDepHandler,
      NfcV: manager.nfcVHandler,
    };
    const held: HeldTag = {
      read: () => manager.getTag(),
      ndefStatus: () => manager.ndefHandler.getNdefStatus(),
      write: (message) => manager.ndefHandler.writeNdefMessage(message),
      format: (message) => manager.ndefFormatableHandlerAndroid.formatNdef(message),
      makeReadOnly: () => manager.ndefHandler.makeReadOnly(),
      send: (technology, command) => handlers[technology].transceive(command),
    };
    return held;
  },

  async letGo(last) {
    const { default: manager } = await library();
    if (last && os() === 'ios') {
      if (last.isProblem) await manager.invalidateSessionWithErrorIOS(last.message);
      else await manager.setAlertMessageIOS(last.message);
    }
    await manager.cancelTechnologyRequest();
  },

  async next(options = {}) {
    const { default: manager, NfcEvents } = await library();
    const stop = async () => {
      manager.setEventListener(NfcEvents.DiscoverTag, null);
      manager.setEventListener(NfcEvents.SessionClosed, null);
      await manager.unregisterTagEvent();
    };
    let end: (reason?: Error) => void;
    const found = () =>
      new Promise<Tag | undefined>((resolve, reject) => {
        end = (reason) => (reason ? reject(reason) : resolve(undefined));
        manager.setEventListener(NfcEvents.DiscoverTag, resolve);
        manager.setEventListener(NfcEvents.SessionClosed, (reason) => end(reason));
        manager
          .registerTagEvent({
            alertMessage: options.alertMessage,
            isReaderModeEnabled: true,
            readerModeFlags: everyKind,
          })
          .catch(reject);
      });
    return waiting(options, found, async () => end()).finally(() => stop().catch(() => undefined));
  },
};
