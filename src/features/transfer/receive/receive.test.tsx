import { act, fireEvent, screen } from '@testing-library/react-native';
import { copyText } from '@/platform/clipboard';
import { simulate } from '@/platform/simulation';
import { renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => undefined) }));

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const enter = (amount: string) =>
  fireEvent.changeText(screen.getByTestId('receive_amount_text_input_amount'), amount);
const address = () => screen.getByTestId('receive_address');
const asked = () => sandbox.requests('getKeyQrCode');

it('knows the address of an account without a card by itself, and writes a plain amount', async () => {
  const metadata = { cardlessInfo: { deviceNo: 'ANNSACCOUNT1' } };
  await renderScreen('receiveScreen', { cardInfo: { accountType: 'SD', metadata } });
  expect(await screen.findByText('ANNSACCOUNT1')).toBeOnTheScreen();
  enter('1000000.50');
  expect(address()).toHaveTextContent('ANNSACCOUNT1?amount=1000000.5');
  expect(screen.getByText('Please enter no more than BSD 1,000,000.00.')).toBeOnTheScreen();
  enter('0.00');
  expect(address()).toHaveTextContent('ANNSACCOUNT1');
  expect(await asked()).toEqual([]);
});

it('asks the server for a card’s address, again after a failure', async () => {
  await sandbox.change({ operation: 'getKeyQrCode', answer: { statusCode: 'closed' } });
  await renderScreen('receiveScreen', { cardInfo: { accountType: 'SD', tokenValue: 'card' } });
  fireEvent.press(await screen.findByText('OK'));
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  expect(await screen.findByText('ann.rolle@sanddollar.example')).toBeOnTheScreen();
  expect(await asked()).toHaveLength(2);
});

it('asks by itself for an address that failed, when the member comes back', async () => {
  await sandbox.change({ operation: 'getKeyQrCode', status: 500 });
  await renderScreen('receiveScreen', { cardInfo: { accountType: 'SD', tokenValue: 'card' } });
  fireEvent.press(await screen.findByText('OK'));
  act(() => simulate({ appState: 'background' }));
  act(() => simulate({ appState: 'active' }));
  expect(await screen.findByText('ann.rolle@sanddollar.example')).toBeOnTheScreen();
});

it('copies the address with a last digit that a busy phone tells of together with the press', async () => {
  const metadata = { cardlessInfo: { deviceNo: 'ANNSACCOUNT1' } };
  await renderScreen('receiveScreen', { cardInfo: { accountType: 'SD', metadata } });
  enter('1.20');
  await act(async () => {
    enter('12.05');
    fireEvent.press(screen.getByTestId('receive_copy'));
  });
  expect(copyText).toHaveBeenCalledWith(expect.stringMatching(/ANNSACCOUNT1\?amount=12\.05$/));
});
