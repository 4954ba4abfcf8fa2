import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRootRef } from '@/core';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('shoppingCartScreen');
  await screen.findByText('Straw Hat');
});

const lineAt = (index: number) => {
  const part = (name: string) =>
    screen.getAllByTestId(`cart_list_product_item_${index}_${name}`)[0]!;
  return { part, press: (name: string) => fireEvent.press(part(name)) };
};
const hat = lineAt(0);
const cake = lineAt(1);
const field = 'quantity_quantity_number';

const sent = async (operation = 'updateCartItem') =>
  (await sandbox.requests(operation)).map(
    ({ variables }) => (variables as { input: { quantity: number } }).input.quantity,
  );
const checkOut = () => fireEvent.press(screen.getByTestId('cart_0_checkout_button'));

it('shows at once what was chosen, and sends the number that the member settled on', async () => {
  for (let press = 0; press < 4; press += 1) hat.press('quantity_plus_icon');
  hat.press('quantity_minus_icon');
  expect(hat.part(field)).toHaveDisplayValue('4');
  expect(screen.getByTestId('cart_0_price')).toHaveTextContent('BSD 114.40');
  expect(await sent()).toEqual([]);
  await waitFor(async () => expect(await sent()).toEqual([4]));
});

it('checks out the goods whose price is shown, also from within a field', async () => {
  fireEvent.changeText(cake.part(field), '5');
  checkOut();
  await waitFor(() => expect(openRoute()).toBe('orderConfirmationScreen'));
  expect(navigationRootRef.current?.getCurrentRoute()?.params).toMatchObject({
    cart: { version: 3, cartItems: [{ quantity: 1 }, { quantity: 5 }] },
  });
});

it.each([
  ['0', 'Do you want to remove this product?', 'Cancel', []],
  ['99', 'Only 25 items are left in stock.', 'OK', [25]],
  ['2', undefined, undefined, []],
])('asks about %s typed in place of 2: %s', async (typed, question, answer, quantities) => {
  fireEvent.changeText(cake.part(field), typed);
  fireEvent(cake.part(field), 'blur');
  if (question) {
    await screen.findByText(question);
    fireEvent.press(screen.getByText(answer!));
  }
  await waitFor(async () => expect(await sent()).toEqual(quantities));
  expect(cake.part(field)).toHaveDisplayValue(String(quantities[0] ?? 2));
});

it('asks about 0 typed in any store’s cart before one is checked out, and over no other screen', async () => {
  const question = 'Do you want to remove this product?';
  const salt = screen.getAllByTestId(`cart_list_product_item_0_${field}`)[1]!;
  fireEvent.changeText(salt, '0');
  checkOut();
  await screen.findByText(question);
  expect(openRoute()).toBe('shoppingCartScreen');
  fireEvent.press(screen.getByText('Cancel'));

  fireEvent.changeText(salt, '0');
  fireEvent.changeText(cake.part(field), '5');
  await act(async () => navigationRootRef.current?.goBack());
  await waitFor(async () => expect(await sent()).toEqual([5]));
  expect(screen.queryByText(question)).toBeNull();
});

it.each([
  ['a change', () => cake.press('icon_trash')],
  ['the checkout', checkOut],
])('tells of a cart that changed elsewhere, at %s, and shows it', async (_, touch) => {
  await sandbox.changeMember({
    email: 'ann@example.com',
    cart: { title: 'Straw Hat', quantity: 3 },
  });
  touch();
  await screen.findByText(/Your cart has been changed/);
  await act(async () => fireEvent.press(screen.getByText('OK')));
  await waitFor(() => expect(hat.part(field)).toHaveDisplayValue('3'));
  expect(openRoute()).toBe('shoppingCartScreen');
});
