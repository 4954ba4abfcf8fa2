import { waitFor } from '@testing-library/react-native';
import { type AuthRoot, authSelectors, NavigationService, routeNameRef, store } from '@/core';
import { deliverPush, simulate, simulated } from '@/platform/simulation';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { popups, setUpStore } from '../../../tests/store';
import { hearPushes, noteArrivals } from './offers';

runSandbox();
hearPushes();
noteArrivals();

const press = (data: object, at?: number) =>
  simulate({ pressedNotification: { data, at } as never });
const root = () => store.getState<AuthRoot>();

it('has the server say how far the member is verified, whatever a message says', async () => {
  setUpStore();
  await sandbox.signIn('ben@example.com');
  await sandbox.change({ operation: 'getStatus', answer: { result: [{ kycStatus: 'PENDING' }] } });
  const status = () => authSelectors.getAccountInformation(root())?.status;
  press({ pushType: '26', dataKyc: 'APPROVED_VERIFIED' });
  expect(status()).not.toBe('APPROVED_VERIFIED');
  await waitFor(() => expect(status()).toBe('PENDING'));
});

it('ends no session for a sign-in elsewhere that came before it', async () => {
  setUpStore();
  const before = Date.now() - 1;
  await sandbox.signIn();
  press({ pushType: '35' }, before);
  expect(popups.shown).toEqual([]);
  press({ pushType: '35' });
  expect(popups.open?.message).toMatch(/another device/);
});

it.each([
  ['40', undefined, '1.50'],
  ['40', '', ''],
  ['45', '', '1.50'],
])('says of a withdrawal by push %p with the fee %p that it took %p', async (...row) => {
  const [pushType, amountFee, feeValue] = row;
  setUpStore();
  await sandbox.signIn();
  const opened = jest.spyOn(NavigationService, 'navigate');
  press({ pushType, amountFee, totalFee: '1.50', amount: '30' });
  expect(opened).toHaveBeenCalledWith(
    'paymentStatusNewScreen',
    expect.objectContaining({ feeValue }),
  );
});

it('shows what was paid with a gift card’s share in it', async () => {
  setUpStore();
  await sandbox.signIn();
  const opened = jest.spyOn(NavigationService, 'navigate');
  press({ pushType: '33', moneySpent: '12.5', business_name: 'Harbour Coffee' });
  expect(opened).toHaveBeenCalledWith(
    'paymentStatusNewScreen',
    expect.objectContaining({
      amountValue: '12.5',
      storeInfo: expect.objectContaining({ name: 'Harbour Coffee' }),
    }),
  );
});

it('says nothing of a refused refund to whoever waits for it at the till', () => {
  const shownOn = (route: string) => {
    simulate({ notification: undefined });
    routeNameRef.current = route;
    deliverPush({ data: { pushType: '47' } });
    return !!simulated.get().notification;
  };
  expect([shownOn('refundWidget'), shownOn('HomeTab')]).toEqual([false, true]);
});
