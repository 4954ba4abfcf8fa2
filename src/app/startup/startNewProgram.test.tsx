import { act } from '@testing-library/react-native';
import { moneyInMotion } from '@/api';
import { NavigationService, popupIsOpen, store } from '@/core';
import { endPayment } from '@/domain/paying/endPayment';
import { outboxActions } from '@/features/chat/outboxSlice';
import { MessageType } from '@/features/chat/vocabulary';
import { program } from '@/platform/program';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { startNewProgram } from './startNewProgram';

runSandbox();

let reload: jest.SpyInstance;
beforeEach(async () => {
  reload = jest.spyOn(globalThis.expo, 'reloadAppAsync').mockResolvedValue(undefined);
  setUpStore();
  await sandbox.signIn();
  await renderScreen('aboutScreen');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Each begins something, and gives what ends it. */
const busy: Record<string, () => () => void> = {
  'money is on its way'() {
    let end = () => undefined as void;
    void moneyInMotion.track(new Promise<void>((resolve) => (end = resolve)));
    return end;
  },
  'a message is being read'() {
    popupIsOpen.set(true);
    return () => popupIsOpen.set(false);
  },
  'a result is being read'() {
    endPayment('paymentStatusNewScreen', { amountValue: 5 });
    return () => NavigationService.popToTopStack();
  },
  'a picture waits to be sent'() {
    const file = { uri: 'blob:picture', contentType: 'image/png' };
    const message = { id: 'ME-1', author: '1001', body: '', type: MessageType.image, writtenAt: 0 };
    store.dispatch(outboxActions.written({ ...message, userId: '1003', file }));
    return () => store.dispatch(outboxActions.dropped('ME-1'));
  },
};

it.each(Object.entries(busy))('starts no other version while %s', async (_, begin) => {
  jest.spyOn(program, 'isReplaced').mockResolvedValue(true);
  jest.useFakeTimers();
  let end = () => undefined as void;
  await act(async () => void (end = begin()));
  void startNewProgram(() => !reload.mock.calls.length);
  await pass(60_000);
  expect(reload).not.toHaveBeenCalled();
  await act(async () => end());
  await pass(10_000);
  expect(reload).toHaveBeenCalledTimes(1);
});

it('starts nothing where the host still has this version', async () => {
  const isReplaced = jest.spyOn(program, 'isReplaced').mockResolvedValue(false);
  await startNewProgram(() => true);
  expect(isReplaced).toHaveBeenCalledTimes(1);
  expect(reload).not.toHaveBeenCalled();
});
