import { NativeModules, TurboModuleRegistry } from 'react-native';

type Answer = (error: string | null, result?: unknown) => void;

/** The module that a build with the library has, on a phone where the wait for a tag ends like this. */
const nativeModule = (end: string | null) => ({
  addListener: jest.fn(),
  removeListeners: jest.fn(),
  isSupported: (_: string, answer: Answer) => answer(null, true),
  start: (answer: Answer) => answer(null),
  requestTechnology: (_: string[], __: object, answer: Answer) => answer(end, 'mifare'),
  sendMifareCommand: (command: number[], answer: Answer) => answer(null, command),
});

async function phoneWith(module?: object) {
  jest.resetModules();
  NativeModules.NfcManager = module;
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue((module ?? null) as never);
  jest.doMock('react-native', () => ({
    NativeEventEmitter,
    NativeModules,
    Platform,
    TurboModuleRegistry,
  }));
  return import('.');
}
const { NativeEventEmitter, Platform } = jest.requireActual('react-native');

it('has no NFC where the build is without the library, which fails then', async () => {
  const { nfc } = await phoneWith();
  expect(await nfc.state()).toBe('missing');
  await expect(nfc.hold(['NfcA'])).rejects.toThrow('This phone has no NFC.');
});

it('holds a tag, and tells a member who gives up from a wait that was too long', async () => {
  const { nfc } = await phoneWith(nativeModule(null));
  expect(await nfc.state()).toBe('on');
  expect(await (await nfc.hold(['NfcA'])).send('NfcA', [0x30, 3])).toEqual([0x30, 3]);
  for (const [code, reason] of [
    [200, 'cancelled'],
    [201, 'timeout'],
  ]) {
    const phone = await phoneWith(nativeModule(`NFCError:${code},`));
    await expect(phone.nfc.hold(['NfcA'])).rejects.toMatchObject({ reason });
  }
});
