import { fireEvent, render, screen } from '@testing-library/react-native';
import { CashbackPoint } from './CashbackPoint';
import { ProductDescription } from './ProductDescription';
import { ProductItem } from './ProductItem';
import type { Product } from './product';

const locale = { currency: 'USD' } as Product['locale'];
const equal = (own: number, discounted: number) => ({
  orig_price: own,
  discountPrice: discounted,
  minPrice: 0,
  maxPrice: 0,
  discountedMinPrice: 0,
  discountedMaxPrice: 0,
});
const textsOf = (part: string) =>
  screen
    .queryAllByTestId(`tile_${part}`)
    .map(({ props }) => [props.children].flat().filter(Boolean).join(''));

it.each<[string, Product, string, string[]]>([
  ['reduced', { ...equal(20, 15), discount: 25 }, 'USD 15.00', ['USD 20.00']],
  ['from its lowest variant', { minPrice: 10, maxPrice: 25, orig_price: 12 }, 'USD 10.00', []],
  ['its own, not the equal bounds', { minPrice: 5, maxPrice: 5, orig_price: 7 }, 'USD 7.00', []],
  ['the bounds, without its own', { minPrice: 5, maxPrice: 5, orig_price: 0 }, 'USD 5.00', []],
  ['not reduced', equal(20, 20), 'USD 20.00', []],
  ['more than before', equal(20, 25), 'USD 25.00', ['USD 20.00']],
  ['free or unknown', {}, '', []],
])('shows the price: %s', (_, product, price, struck) => {
  render(<ProductItem item={{ locale, ...product }} width={126} testID="tile" />);
  expect(textsOf('valuePrice')).toEqual([price]);
  expect(textsOf('valueDiscountPrice')).toEqual(struck);
});

it('shows its price in points where points buy it and are worth something', () => {
  const item = { title: 'fresh ORANGE juice', locale, discountPrice: 10, pointToPrice: 0.01 };
  const tile = (product: Product) => (
    <ProductItem item={product} width={126} showRewardPoint testID="tile" />
  );
  const { rerender } = render(tile(item));
  expect(textsOf('valuePrice')).toEqual(['USD 10.00', '1,000 pts']);
  expect(textsOf('title')).toEqual(['Fresh Orange Juice']);
  rerender(tile({ ...item, pointToPrice: 0 }));
  expect(textsOf('valuePrice')).toEqual(['USD 10.00']);
});

it.each([
  [1, '1', /Point$/],
  [1000, '1,000', /Points$/],
  [15000, '15K', /Points$/],
  [undefined, '1,000', /Points$/],
])('a cashback of %p reads %s', (points, figure, label) => {
  render(<CashbackPoint cashbackPoint={points} />);
  expect(screen.getByText(figure)).toBeOnTheScreen();
  expect(screen.getByText(label)).toBeOnTheScreen();
});

it('stays cut short where a phone then tells the height that is left of it', () => {
  const text = 'Woven by hand. '.repeat(60);
  render(<ProductDescription description={text} />);
  const lay = (copy: typeof screen.root, height: number) =>
    fireEvent(copy, 'layout', { nativeEvent: { layout: { height } } });
  screen.getAllByText(text, { includeHiddenElements: true }).forEach((copy) => lay(copy, 500));
  expect(screen.getByText('See More')).toBeOnTheScreen();
  lay(screen.getByText(text), 220);
  expect(screen.getByText('See More')).toBeOnTheScreen();
});
