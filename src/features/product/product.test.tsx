import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();
beforeEach(() => void setUpStore());

const page = 'featured_product_detail';
const drawer = `${page}_select_option_drawer`;
const press = (testID: string) => fireEvent.press(screen.getByTestId(`${testID}_button`));
const step = (testID: string) => fireEvent.press(screen.getByTestId(`${drawer}_${testID}`));
const cake = { id: 7, fkUser: 2001, idPlimMerchant: 9001 };
/** The page goes on loading meanwhile. */
const requests = (operation: string) => act(() => sandbox.requests(operation));
const linesAdded = async () =>
  (await requests('insertCartItem')).map(({ variables }) => (variables as { input: object }).input);

it('shows at once what its tile knew, and a press on Add waits for what there is to choose', async () => {
  await sandbox.signIn();
  const product = await sandbox.hold({ operation: 'findProductsById' });
  await renderScreen('productDetailScreen', {
    ...cake,
    known: { title: 'Rum Cake', productType: 'SIMPLE', merchantName: 'Harbour Coffee' },
  });
  expect(screen.getByText('Rum Cake')).toBeOnTheScreen();
  press(`${page}_add_to_cart`);
  await product.comes();
  await screen.findByText('For eight');
  expect(await requests('findProductsById')).toHaveLength(1);
});

async function openDrawer() {
  await renderScreen('productDetailScreen', cake);
  await screen.findByText('Rum Cake');
  press(`${page}_add_to_cart`);
  await screen.findByText('For eight');
}

it('puts a line into the cart at the price of the choice that was made last', async () => {
  await sandbox.signIn();
  const prices = await sandbox.hold({ operation: 'calculateProductOptions', times: 'every' });
  await openDrawer();
  fireEvent.press(screen.getByText('For eight'));
  step('quantity_plus_icon');
  press(`${drawer}_buynow`);
  await prices.comes();
  await screen.findByText('Added to cart');
  expect(await linesAdded()).toMatchObject([
    {
      quantity: 2,
      orig_price: 60,
      listAttribute: [{ lstAttributeValue: [{}] }, { name: 'Extras' }],
    },
  ]);
});

describe('what a busy phone hands over at once, with the press on Add', () => {
  const atOnce = (...steps: (() => void)[]) =>
    act(async () => steps.forEach((happens) => happens()));
  const touch =
    (text: string, place = 0) =>
    () =>
      void fireEvent.press(screen.getAllByText(text)[place]!);

  it('counts with all its options and each tap on more', async () => {
    await sandbox.signIn();
    await openDrawer();
    const more = () => step('quantity_plus_icon');
    await atOnce(touch('For eight'), touch('Candles'), touch('Gift box'), more, more, () =>
      press(`${drawer}_buynow`),
    );
    await screen.findByText('Added to cart');
    expect(await linesAdded()).toMatchObject([
      {
        quantity: 3,
        listAttribute: [
          { lstAttributeValue: [{ valueAttribute: 'For eight' }] },
          { lstAttributeValue: [{ valueAttribute: 'Candles' }, { valueAttribute: 'Gift box' }] },
        ],
      },
    ]);
  });

  it('is the variant that the chips show', async () => {
    await sandbox.signIn();
    await renderScreen('productDetailScreen', { id: 10, fkUser: 2001, idPlimMerchant: 9001 });
    await screen.findByText('Deck Chair');
    press(`${page}_add_to_cart`);
    await screen.findByText('Seat');
    await atOnce(touch('Black', 0));
    await atOnce(touch('Black', 1));
    await atOnce(touch('White', 0), touch('White', 1), () => press(`${page}_select_drawer_buynow`));
    await screen.findByText('Added to cart');
    expect(await linesAdded()).toMatchObject([{ orig_price: 94 }]);
  });
});

it('takes one, and no less, where the quantity was emptied', async () => {
  await sandbox.signIn();
  await openDrawer();
  const number = screen.getByTestId(`${drawer}_quantity_quantity_number`);
  fireEvent.changeText(number, '');
  step('quantity_minus_icon');
  expect(number.props.value).toBe('0');
  press(`${drawer}_buynow`);
  await screen.findByText('Added to cart');
  expect(await linesAdded()).toMatchObject([{ quantity: 1, orig_price: 18 }]);
});

it('rounds what several come to, and leaves out what a product doesn’t tell', async () => {
  await sandbox.signIn();
  const result = {
    ...{ title: 'Rum Cake', idProducts: 7, productType: 'VARIANT', stockInUse: 9 },
    ...{
      orig_price: 12.95,
      discountPrice: 12.95,
      taxPercent: null,
      idZoneG: '',
      locale: { currency: 'BSD', country: '' },
    },
  };
  await sandbox.change({ operation: 'findProductsById', answer: { result } });
  await renderScreen('productDetailScreen', cake);
  await screen.findByText('Rum Cake');
  press(`${page}_add_to_cart`);
  await screen.findByText('Quantity Selection');
  const variants = `${page}_select_drawer`;
  for (let more = 0; more < 2; more += 1)
    fireEvent.press(screen.getByTestId(`${variants}_quantity_plus_icon`));
  press(`${variants}_buynow`);
  await screen.findByText('Added to cart');
  const [line] = await linesAdded();
  expect(line).toEqual({
    ...{ idProducts: 7, quantity: 3, orig_price: 38.85, discountPrice: 12.95 },
    ...{ locale: { currency: 'BSD' }, productVariantId: 0 },
  });
});

it('adds nothing without a price, and asks for it again', async () => {
  await sandbox.signIn();
  const answer = { status: 500, statusCode: 'broken' };
  await sandbox.change({ operation: 'calculateProductOptions', times: 2, answer });
  await openDrawer();
  await waitFor(async () => expect(await requests('calculateProductOptions')).toHaveLength(1));
  press(`${drawer}_buynow`);
  fireEvent.press(await screen.findByText('OK'));
  expect(await linesAdded()).toEqual([]);
  press(`${drawer}_buynow`);
  await screen.findByText('Added to cart');
  expect(await linesAdded()).toHaveLength(1);
});

it('leads to the cart where nobody knows whether a line has come there', async () => {
  await sandbox.signIn();
  await sandbox.change({ operation: 'insertCartItem', drop: 'after' });
  await openDrawer();
  press(`${drawer}_buynow`);
  fireEvent.press(await screen.findByText('View cart'));
  await waitFor(() => expect(openRoute()).toBe('shoppingCartScreen'));
});

it('a guest looks at it, and signs in to buy it', async () => {
  await renderScreen('productDetailScreen', cake);
  await screen.findByText('Harbour Coffee');
  press(`${page}_add_to_cart`);
  await waitFor(() => expect(openRoute()).toBe('signInScreen'));
});
