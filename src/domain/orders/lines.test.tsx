import { render, screen } from '@testing-library/react-native';
import { optionsOf, variantOf } from './line';
import { ProductInformationItem } from './ProductInformationItem';
import { sampleLines } from '@/domain/samples';

const [hat, beans] = sampleLines;

it.each([
  [{ listSelectedOption: 'With milk' }, ['With milk']],
  [{ listSelectedOption: [{ attributeValues: [{ value: 'Hot' }, { value: 0 }] }] }, ['Hot', '0']],
  [{ listAttribute: [{ lstAttributeValue: [{ valueAttribute: 'Dark' }] }, {}] }, ['Dark']],
  [{ listSelectedOption: null, listAttribute: null }, []],
])('reads what was chosen, whoever tells it: %j', (line, options) =>
  expect(optionsOf(line).map(({ text }) => text)).toEqual(options),
);

const part = (name: string) => screen.queryByTestId(`line_${name}`);

it('reads of a gift what it is, and not what was chosen or paid', () => {
  render(<ProductInformationItem testID="line" cartItem={hat!} isGift />);
  for (const [name, text] of [
    ['gift_tag', 'GIFT'],
    ['price', 'Free'],
    ['quantity', 'x2'],
  ] as const)
    expect(part(name)).toHaveTextContent(text);
  expect(variantOf(hat!)).toBe('Blue, M');
  expect(part('variant')).toBeNull();
});

it.each([
  [2, 3, undefined],
  [3, 3, 'There are only 3 quantities remaining for this item'],
  [5, 0, 'The product is out of stock'],
])('says what is left: %i of %i', (quantity, stockInUse, message) => {
  const stock = { quantity, stockInUse };
  render(<ProductInformationItem testID="line" cartItem={beans!} isShoppingCartFlow {...stock} />);
  if (message) expect(part('error')).toHaveTextContent(message);
  else expect(part('error')).toBeNull();
  expect(part('price_without_discount')).toBeNull();
});
