import type { ProductDetail } from '@/domain/products/product';
import { chosenVariant, choose, figuresOf, isOffered, type Choice } from './variants';

/** Groups with their values, and variants by their values in the groups' order. Texts may come twice. */
function productOf(groups: Record<string, string>, ...variants: string[]) {
  const options = Object.entries(groups).map(([name, values], group) => ({
    id: group + 1,
    name,
    values: values.split(' ').map((value, index) => ({ id: 10 * (group + 1) + index, value })),
  }));
  const made = variants.map((values, index) => ({
    id: index + 1,
    attributes: values.split(' ').map((wanted, group) => {
      const { values: known, ...option } = options[group]!;
      return { ...option, value: known.find(({ value }) => value === wanted)! };
    }),
  }));
  return { options, variants: made } as unknown as ProductDetail;
}
const shirt = productOf({ Color: 'White Blue', Size: 'S M L' }, 'White S', 'White M', 'Blue M');
const chair = productOf(
  { Frame: 'Black White', Seat: 'Black White' },
  ...['Black Black', 'Black White', 'White Black', 'White White'],
);
const set = productOf({ A: 'a b', B: 'c d', C: 'e f' }, 'a c e', 'a d f', 'b c f');
const mask = productOf({ Color: 'Red Green' }, 'Red', 'Green');

it.each<[string, ProductDetail, string[], string, number | undefined]>([
  ['nothing yet', shirt, [], 'White Blue / S M L', undefined],
  ['a colour leaves its sizes, and every colour', shirt, ['Blue'], 'White Blue / M', undefined],
  ['a size leaves its colours', shirt, ['S'], 'White / S M L', undefined],
  ['a value of each group is a variant', shirt, ['Blue', 'M'], 'White Blue / M', 3],
  ['chosen again, it is taken back', shirt, ['Blue', 'M', 'M'], 'White Blue / M', undefined],
  ['another one takes its place', shirt, ['M', 'Blue', 'White'], 'White Blue / S M', 2],
  ['the same text in two groups', chair, ['Black', 'Seat:Black'], 'Black White / Black White', 1],
  ['each of them can be bought', chair, ['White', 'Seat:Black'], 'Black White / Black White', 3],
  ['each two go together, all three don’t', set, ['a', 'c', 'f'], 'a b / c d / e f', undefined],
  ['one group alone', mask, ['Green'], 'Red Green', 2],
])('%s', (_, product, pressed, offered, variantId) => {
  const groups = product.options!;
  let choice: Choice = {};
  for (const press of pressed) {
    const [text, name] = press.split(':').reverse();
    const group = groups.find(
      (known) =>
        (!name || known.name === name) && known.values!.some(({ value }) => value === text),
    )!;
    choice = choose(choice, group.id, group.values!.find(({ value }) => value === text)!.id);
  }
  const left = groups.map(({ id, values }) =>
    values!
      .filter((value) => isOffered(product, choice, id, value.id))
      .map(({ value }) => value)
      .join(' '),
  );
  expect(left.join(' / ')).toBe(offered);
  expect(chosenVariant(product, choice)?.id).toBe(variantId);
});

it('costs what its page says where there is nothing to choose', () => {
  const own = { orig_price: 7, discountPrice: 6 } as ProductDetail;
  expect(figuresOf(own, undefined)).toMatchObject({ price: 7, discountPrice: 6 });
});

it('costs its price where nothing is taken off, not 0.00', () => {
  const variant = { price: 12, discountedPrice: 0 } as Parameters<typeof figuresOf>[1];
  expect(figuresOf(mask, variant)).toMatchObject({ price: 12, discountPrice: 12 });
});
