import { act, screen } from '@testing-library/react-native';
import { store } from '@/core';
import { loadCart } from '@/domain/orders/cartCases';
import { renewOwnRecord } from '@/features/sign-in/offers';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { ownReceiver } from './shipping';
import { shippingActions, shippingOf } from './shippingSlice';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

it('offers a pickup to the member’s newest number, and leaves a receiver who was chosen', async () => {
  const carts = await loadCart();
  const cart = carts.kind === 'accepted' ? carts.result[0]! : {};
  await renderScreen('orderConfirmationScreen', { cart });
  await screen.findByText(/\+12425551001/);

  const result = { idUsers: 1001, fname: 'Ann', phoneNumber: '+12425559009', callingCodes: '+1' };
  await sandbox.change({ operation: 'getUserProfileDetail', answer: { result }, times: 2 });
  await act(renewOwnRecord);
  await screen.findByText(/\+12425559009/);

  const cartId = Number(cart.cartId);
  const chosen = { ...shippingOf(cartId).pickupInformation!, fullName: 'Ben Knowles' };
  const again = { cartId, pickupInformation: { ...chosen, ...ownReceiver(undefined) } };
  act(() => void store.dispatch(shippingActions.choose({ cartId, pickupInformation: chosen })));
  act(() => void store.dispatch(shippingActions.offer(again)));
  expect(screen.getByText(/Ben Knowles/)).toBeOnTheScreen();
});
