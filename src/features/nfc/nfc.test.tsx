import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { withHandleSessionTimeOut } from '@/api';
import { logoutAction, store } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { permissions } from '@/platform/permissions';
import { expectTrueResult } from '../../../tests/trueResult';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { forgetSimulation, playToken, simulate } from '@/platform/simulation';
import { payWithNfc } from './offers';
import { readNdefOnce } from './tags/tags';

const card = { tokenValue: 'card-1001-0', accountType: 'VP' };
const phone = { nfc: 'on', soundReceiver: true, permissions: { microphone: 'granted' } } as const;

runSandbox();
beforeEach(async () => {
  setUpStore();
  simulate(phone);
  await sandbox.signIn();
  await renderScreen('securityScreen');
});
afterEach(() => {
  jest.restoreAllMocks();
  forgetSimulation();
});

/** Ends when the phone listens, or has said why it doesn't. */
const start = () => act(async () => void payWithNfc(card));
const play = (token: string) => act(async () => playToken({ token }));
const isOpen = () => !!screen.queryByTestId('nfc_prompt');
const isGone = () => waitFor(() => expect(isOpen()).toBe(false));
const payments = async () => (await sandbox.requests('processNFC')).length;

it('pays once what a terminal asks for, however often it says so', async () => {
  await start();
  await screen.findByText('Ready to Scan');
  const paid = await sandbox.hold({ operation: 'processNFC' });
  await play('HARBOURCOFFEE0001 12.50 a');
  await play('HARBOURCOFFEE0001 12.50 a');
  await paid.asked();
  screen.getByText('Processing', { includeHiddenElements: true });
  await start();
  await paid.comes();
  expect(await expectTrueResult()).toMatchObject({ to: 'Harbour Coffee' });
  await isGone();

  await start();
  await play('HARBOURCOFFEE0001 12.50 a');
  expect(await payments()).toBe(1);
  await play('HARBOURCOFFEE0001 3.00 b');
  await waitFor(async () => expect(await payments()).toBe(2));
});

it('pays nothing after it was given up, even while the system still asks for the microphone', async () => {
  let allow = (_: 'granted') => undefined as void;
  simulate({ permissions: { microphone: 'denied' } });
  jest
    .spyOn(permissions, 'request')
    .mockResolvedValueOnce('denied')
    .mockReturnValueOnce(new Promise((resolve) => (allow = resolve)));
  await start();
  fireEvent.press(await screen.findByText('Cancel'));
  await isGone();
  await act(async () => allow('granted'));
  await play('HARBOURCOFFEE0001 12.50 a');

  simulate(phone);
  await start();
  await screen.findByText('Ready to Scan');
  await act(async () => playToken('cancel'));
  await isGone();
  expect(screen.queryByText('Payment Failed')).toBeNull();

  await start();
  await screen.findByText('Ready to Scan');
  await act(async () => void store.dispatch(logoutAction()));
  await play('HARBOURCOFFEE0001 12.50 a');
  await isGone();
  expect(await payments()).toBe(0);
});

it('pays nothing behind a tag that is asked for meanwhile', async () => {
  simulate({ os: 'android' });
  await start();
  await screen.findByText('Ready to Scan');
  const read = act(() => readNdefOnce());
  fireEvent.press(await screen.findByText('Cancel'));
  await read;
  await play('HARBOURCOFFEE0001 12.50 f');
  await isGone();
  expect(await payments()).toBe(0);
});

it('says that a payment could not be confirmed, and never sends its token again', async () => {
  await sandbox.change({ operation: 'processNFC', answer: { result: [{}] } });
  await start();
  await play('HARBOURCOFFEE0001 12.50 d');
  fireEvent.press(await screen.findByText('Close'));
  await isGone();
  await start();
  await play('HARBOURCOFFEE0001 12.50 d');
  await screen.findByText('Ready to Scan');
  expect(await payments()).toBe(1);

  await play('HARBOURCOFFEE0001 3.00 e');
  await isGone();
  await start();
  await play('HARBOURCOFFEE0001 12.50 d');
  await screen.findByText('Ready to Scan');
  expect(await payments()).toBe(2);
});

it('never pays again what was under way when the session ended', async () => {
  const paid = await sandbox.hold({ operation: 'processNFC' });
  await start();
  await play('HARBOURCOFFEE0001 12.50 g');
  await paid.asked();
  const end = act(() => withHandleSessionTimeOut());
  await paid.comes();
  await end;
  await act(() => sandbox.signIn());
  await start();
  await play('HARBOURCOFFEE0001 12.50 g');
  await screen.findByText('Ready to Scan');
  expect(await payments()).toBe(1);
});

it('tells of a refusal by its own code, and takes the same token with another try', async () => {
  const refused = { status: '1', statusCode: 'not_enough_money' };
  await sandbox.change({ operation: 'processNFC', answer: { result: [refused] } });
  await start();
  await play('HARBOURCOFFEE0001 12.50 c');
  await screen.findByText('Payment Failed');
  fireEvent.press(screen.getByText('OK'));
  await isGone();
  await start();
  await play('HARBOURCOFFEE0001 12.50 c');
  await expectTrueResult();
});

it.each([
  ['no NFC', { nfc: undefined }, 'Your device does not have NFC capabilities.'],
  ['no receiver', { soundReceiver: false }, 'Your device does not have NFC capabilities.'],
  ['NFC off', { nfc: 'off' }, 'NFC is not enable on your device.'],
  ['noise', {}, 'The process cannot be completed. Please try again later.'],
] as const)('says why nothing can be paid: %s', async (_, device, words) => {
  simulate(device);
  await start();
  await act(async () => playToken('noise'));
  await screen.findByText(words);
  await isGone();
});

it('leads to the settings once the microphone was refused', async () => {
  keyValueStore.delete('first_time_request_permission_audio');
  simulate({ permissions: { microphone: 'blocked' } });
  await start();
  await isGone();
  expect(screen.queryByText('Open Settings')).toBeNull();
  await start();
  await screen.findByText('Open Settings');
  await isGone();
});
