/*
 * Builds sample products in two forms: list records, whose choices are groups in `listAttribute`,
 * and details, whose choices are `options` with a variant for each combination on sale. Both start
 * from a base record, `chair` or `lion`, and spread the differences over it, so a change to a base
 * reaches each product that does not replace that key. `group`, `prices` and `variant` fill in the
 * repeated parts. Constants are used as the module loads, so each must stand above the records
 * that need it.
 */
import type { AttributeGroup, Product, ProductDetail } from '../products/product';
import { drawn, IMAGE_DEFAULT } from './pictures';

/**
 * The price may be left out, and `group` then takes 0.
 */
type Choice = [id: number, valueAttribute: string, priceByAttribute?: number];
/**
 * `[80, '250ml', 0.1]` becomes a value with id 80 and `priceByAttribute` 0.1, while `[1, 'Pink']`
 * gets a price of 0. `idProduct` has to be given by hand and should match the `idProducts` of the
 * product that holds the group.
 */
const group = (
  idProduct: number,
  id: number,
  name: string,
  type: 1 | 2,
  ...choices: Choice[]
): AttributeGroup =>
  ({
    id,
    name,
    type,
    lstAttributeValue: choices.map(([choice, valueAttribute, priceByAttribute = 0]) => ({
      valueAttribute,
      priceByAttribute,
      id: choice,
    })),
    idProduct,
    selected: false,
  }) as unknown as AttributeGroup;

/**
 * Has no `idProducts`, prices or stock, so each product that spreads it must bring its own.
 */
const chair = {
  productType: 'SIMPLE',
  productVariantId: null,
  merchantName: 'Island Chairs',
  fkUser: 16,
  urlImage: drawn('#B9853A', 'M3 2h3v3H3zM2.5 5h4v1H6v2h-.5V6h-2v2H3V6h-.5z'),
  imagePreview: drawn('#B9853A', 'M3 2h3v3H3zM2.5 5h4v1H6v2h-.5V6h-2v2H3V6h-.5z'),
  discount: 0,
  taxPercent: 5,
  pointToPrice: 0,
  isPointRedeem: 0,
  haveTax: true,
  description: '',
  idPlimMerchant: 16,
  quantity: 0,
  idZoneG: 2,
  version: 0,
  kzCode: '0d5c1d52-3a52-4a0e-9b1c-7c0f2a6e4b11',
  kzName: 'island.chairs',
  locale: { alpha2Code: 'CO', currency: '$' } as Product['locale'],
  title: 'wicker chair with armrests and a cushion',
};
/** The lowest price and the highest, and both after the discount. */
const prices = (least: number, most: number, leastReduced: number, mostReduced: number) => ({
  minPrice: least,
  maxPrice: most,
  discountedMinPrice: leastReduced,
  discountedMaxPrice: mostReduced,
});
/**
 * Made for product 1 and held by the three listed chairs with that id as one and the same object.
 * As those three share the id, it cannot serve as a unique key for the list.
 */
const colors = group(1, 1, 'Color', 1, [1, 'Pink'], [2, 'Yellow'], [3, 'Silver']);

/**
 * The discount agrees with the price here: 1.99 less 8 percent is 1.8308, rounded to 1.83. It
 * stands last in `productListing`, where `choices.ts` finds it by its place.
 */
const smoothie: Product = {
  ...chair,
  ...prices(1.83, 1.99, 1.83, 1.83),
  idProducts: 45,
  merchantName: 'Harbour Smoothies',
  fkUser: 19,
  urlImage: drawn('#C2185B', 'M3 3h3l-.5 4h-2zM4 1h.5v2H4z'),
  imagePreview: drawn('#C2185B', 'M3 3h3l-.5 4h-2zM4 1h.5v2H4z'),
  orig_price: 1.99,
  discount: 8,
  taxPercent: 10.3,
  isPointRedeem: 1,
  discountPrice: 1.83,
  stockInUse: 824,
  listAttribute: [
    group(
      45,
      32,
      'Mix other fruits',
      2,
      [77, 'Banana', 1.99],
      [78, 'Avocado', 2.49],
      [79, 'Grape', 3.19],
    ),
    group(45, 33, 'Size', 1, [80, '250ml', 0.1], [81, '450ml', 2.1], [82, '650ml', 2.3]),
  ],
  description: 'S01 - Smoothie Strawberry',
  idPlimMerchant: 19,
  idZoneG: 36,
  locale: { alpha2Code: 'BS', currency: 'BSD' } as Product['locale'],
  title: 'S01 - Smoothie Strawberry',
};

/** Products as a list has them. Not all of their prices agree, as happens. */
export const productListing: Product[] = [
  {
    ...chair,
    ...prices(192, 192, 200, 200),
    idProducts: 4,
    orig_price: 192,
    discountPrice: 192,
    stockInUse: 999849,
    listAttribute: [group(4, 3, 'Option', 1, [8, 'Gold'], [9, 'Silver'])],
  },
  {
    ...chair,
    ...prices(14400, 14400, 15000, 15000),
    productType: 'VARIANT',
    idProducts: 1,
    orig_price: 14400,
    discountPrice: 14400,
    stockInUse: 99982,
    listAttribute: [colors],
  },
  {
    ...chair,
    ...prices(15000, 15000, 14400, 14400),
    idProducts: 1,
    orig_price: 15000,
    discountPrice: 15000,
    stockInUse: 99982,
    listAttribute: [colors],
    title: 'wicker chair',
  },
  {
    ...chair,
    ...prices(14400, 14400, 15000, 15000),
    idProducts: 1,
    orig_price: 14400,
    discount: 40,
    discountPrice: 14400,
    stockInUse: 99982,
    listAttribute: [colors],
    cashbackPoint: 1000,
  },
  smoothie,
];

/**
 * A shallow copy: only the groups are replaced, and `locale` is still the smoothie's own object.
 */
export const productWithoutOption: Product = { ...smoothie, listAttribute: [] };

export const locale = { currency: '$' } as NonNullable<Product['locale']>;

type Variant = NonNullable<ProductDetail['variants']>[number];
type Value = { id: number; value: string };
/**
 * Order matters in both lists, since `variant` picks a value by its place and not by its id.
 */
type Options = { id: number; name: string; values: Value[] }[];

/**
 * `listAttribute` is empty because the details built on this put their choices in `options`. They
 * all keep `idProducts` 1.
 */
const lion = {
  idProducts: 1,
  productType: 'VARIANT',
  urlImage: IMAGE_DEFAULT,
  ...prices(3200, 9000, 3200, 9000),
  orig_price: 1000,
  discountPrice: 500,
  title: 'Lion',
  listAttribute: [],
};
/**
 * Places for `variant`: 0 is White, 1 is Black, 2 is Red.
 */
const color = {
  id: 11,
  name: 'Color',
  values: [
    { id: 111, value: 'White' },
    { id: 112, value: 'Black' },
    { id: 113, value: 'Red' },
  ],
};
/**
 * Place 0 is M and place 1 is S.
 */
const size = {
  id: 12,
  name: 'Size',
  values: [
    { id: 121, value: 'M' },
    { id: 122, value: 'S' },
  ],
};
/**
 * The keys double as the `description` of a variant. `media` is a pair of id and picture, which
 * `variant` unfolds into a full record.
 */
const kinds = {
  'Variant A': { quantity: 100, sold: 20, pointEarnedAmount: 1, media: [1, drawn('#177F90')] },
  'Variant B': { quantity: 150, sold: 30, pointEarnedAmount: 2, media: [2, drawn('#C9502C')] },
} as const;

/** `chosen` has the place of a value for each group of options. */
function variant(
  id: number,
  options: Options,
  chosen: number[],
  price: number,
  description: keyof typeof kinds,
  stockInUse: number,
) {
  // `media` is taken out first; left in `kind`, the bare pair would replace the list of media when
  // `kind` is spread below.
  const { media, ...kind } = kinds[description];
  // Variant 4 with `[1, 1]`, 2400 and `Variant B` comes out as Black and S, with `discountedPrice`
  // 1400, `quantity` 150 and `stockInUse` 0. A group with no place in `chosen` gets its first
  // value. A place past the end gives an undefined `value`, which the cast hides, and a price
  // below 1000 gives a negative `discountedPrice`.
  return {
    id,
    media: [
      { id: media[0], mediaUrl: media[1], originMediaUrl: '', thumbnail: media[1], mediaType: 0 },
    ],
    price,
    discountedPrice: price - 1000,
    ...kind,
    description,
    attributes: options.map(({ id: option, name, values }, index) => ({
      id: option,
      name,
      value: values[chosen[index] ?? 0],
    })),
    stockInUse,
  } as Variant;
}

/**
 * Keeps `productType` `VARIANT` from `lion`; what marks it is the empty `variants` and the lack of
 * `options`.
 */
export const productItemSimple = {
  ...lion,
  variants: [],
  quantity: 1,
  stockInUse: 20,
  locale,
} as ProductDetail;

/**
 * One group, so each variant has one place, and every colour is on sale. `Variant A` describes two
 * of them, so only the id or the attributes tell them apart.
 */
export const productItemTypeProductSimpleVariant = {
  ...lion,
  variants: [
    variant(1, [color], [0], 2000, 'Variant A', 20),
    variant(3, [color], [1], 2100, 'Variant B', 121),
    variant(5, [color], [2], 2200, 'Variant A', 2),
  ],
  options: [color],
  quantity: 13,
  stockInUse: 141,
  locale,
} as ProductDetail;

/** White in S and red in M are not made, and black in S is sold out. */
export const productItemTypeProductMultipleVariant = {
  ...lion,
  variants: [
    variant(1, [color, size], [0, 0], 2100, 'Variant A', 20),
    variant(3, [color, size], [1, 0], 2300, 'Variant B', 121),
    variant(4, [color, size], [1, 1], 2400, 'Variant B', 0),
    variant(6, [color, size], [2, 1], 2600, 'Variant A', 10),
  ],
  options: [color, size],
  quantity: 13,
  stockInUse: 281,
  locale,
} as ProductDetail;

/** Each coffee with its fruit, its price and how many there are. */
const coffees = [
  ['Espresso', 'Apples', 5000, 500],
  ['Americano', 'Bananas', 6000, 600],
  ['Latte', 'Oranges', 7000, 600],
  ['Cappuccino', 'Grapes', 8000, 7000],
  ['Macchiato', 'Strawberries', 9000, 650],
  ['Mocha', 'Pineapples', 5900, 300],
  ['Flat White', 'Watermelons', 6500, 700],
  ['Affogato', 'Blueberries', 3200, 500],
  ['Turkish Coffee', 'Mangoes', 9000, 600],
  ['Cold Brew', 'Kiwis', 4500, 600],
] as const;
/**
 * Ids run on without a gap: group 5 with values 6 to 15, then group 16 with values 17 to 26, and
 * variants from 27. An eleventh coffee would get id 16, already that of the second group, so
 * adding one means moving the starting numbers.
 */
const coffeeOptions: Options = [
  {
    id: 5,
    name: 'The coffee types',
    values: coffees.map(([value], index) => ({ id: 6 + index, value })),
  },
  { id: 16, name: 'From', values: coffees.map(([, value], index) => ({ id: 17 + index, value })) },
];
const cup = drawn('#6F4B2C', 'M2.5 3h3.5v3h-3.5zM6 3.5h1v1.5H6z');

/**
 * Ten variants, not a hundred: `values[index]` takes the same place from both groups, so each
 * coffee comes only with its own fruit. Latte, at index 2, has variant id 33, media id 59 and
 * Oranges. `minPrice` 3200 is the Affogato and `maxPrice` 9000 the dearest two, so keep them in
 * step with `coffees`. The product's own price and stock are 0; the real figures are in the
 * variants.
 */
export const productDetail = {
  productType: 'VARIANT',
  ...prices(3200, 9000, 3200, 9000),
  idProducts: 10,
  productVariantId: null,
  merchantName: 'Harbour Coffee',
  fkUser: 15,
  urlImage: cup,
  imagePreview: cup,
  orig_price: 0,
  discount: 10,
  taxPercent: 0,
  pointToPrice: 0,
  isPointRedeem: 0,
  discountPrice: 0,
  stockInUse: 0,
  haveTax: true,
  listAttribute: [],
  description: 'Freshly brewed, and never from the day before.',
  quantity: 0,
  idZoneG: 2,
  version: 1,
  barcode: 'Coffee',
  universalProductCode: 'Coffee',
  productMedia: [],
  variants: coffees.map(([coffee, fruit, price, quantity], index) => ({
    id: 27 + 3 * index,
    media: [
      {
        id: 57 + index,
        mediaUrl: cup,
        originMediaUrl: drawn('#8A6437'),
        thumbnail: cup,
        mediaType: 0,
      },
    ],
    price,
    discountedPrice: price,
    quantity,
    sold: 0,
    pointEarnedAmount: 0,
    description: `${coffee}, served with ${fruit.toLowerCase()}.`,
    attributes: coffeeOptions.map(({ id, name, values }) => ({ id, name, value: values[index] })),
    stockInUse: quantity,
  })),
  options: coffeeOptions,
  locale: { alpha2Code: 'CO', currency: 'COP' },
  title: 'The Coffee',
} as unknown as ProductDetail;

/**
 * 40 less 30 percent is 28, so change the three figures together.
 */
const shirt = {
  title: 'Linen shirt with short sleeves and wooden buttons, sewn on Eleuthera',
  price: 28,
  originPrice: 40,
  discount: 30,
  cashbackPoint: 1000,
  locale: { alpha2Code: 'CO', currency: '$' } as NonNullable<Product['locale']>,
};
/**
 * With pictures and attributes, with neither, and with attributes only. `drawn` is wrapped in a
 * function because `map` would otherwise pass the index as its second argument, in place of the
 * default shape.
 */
export const mockProductDetail = [
  {
    ...shirt,
    productImages: ['#177F90', '#C9502C', '#2E7D5B', '#B9853A'].map((one) => drawn(one)),
    attributes: ['Color', 'Size'],
  },
  shirt,
  { ...shirt, attributes: ['Option 001', 'Option 002'] },
] as (typeof shirt & { productImages?: string[]; attributes?: string[] })[];
