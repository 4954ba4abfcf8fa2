import { pictureAddress } from '../pictures';
import type { World } from '.';
import { choices, type Variant } from './choices';
import { kept } from './kept';
import { merchants } from './merchants';
import { bahamas, reducedBy, toAmount } from './money';

const rows: [title: string, price: number, discount: number][] = [
  ['Straw Hat', 2_450, 20],
  ['Conch Shell Lamp', 6_900, 15],
  ['Island Coffee Beans', 1_275, 10],
  ['Beach Towel', 1_999, 10],
  ['Guava Jam', 650, 5],
  ['Snorkel Set', 4_500, 5],
  ['Rum Cake', 1_800, 0],
  ['Sea Salt', 499, 0],
  ['Linen Shirt', 3_900, 0],
  ['Deck Chair', 8_900, 15],
  ['Diving Set', 6_400, 10],
  ['Junkanoo Mask', 2_900, 0],
  ['Shell Necklace', 1_600, 0],
];

const withoutStock = 'Shell Necklace';

/** What merchants sell. Prices are in cents. */
export const goods = rows.map(([title, price, discount], index) => ({
  idProducts: index + 1,
  title,
  price,
  discount,
  discounted: reducedBy(price, discount),
  stock: title === withoutStock ? 0 : 25,
  merchant: merchants[index % merchants.length]!,
  choices: choices[title] ?? {},
}));
type Good = (typeof goods)[number];

/** What others have left of a product or a variant, by its id, where that isn't what there was at first. */
export const leftOf = kept((_: World) => new Map<number, number>());

const stockOf = (world: World, { idProducts, stock, choices: { variants } }: Good) =>
  leftOf(world).get(idProducts) ??
  variants?.reduce((sum, { id, stock: own }) => sum + (leftOf(world).get(id) ?? own), 0) ??
  stock;

const attributesOf = ({ made }: Variant) =>
  made.map(({ group, value }) => ({ ...group, value: { id: value.id, value: value.name } }));

/** What one costs as it was chosen, and how many there are; nothing for a variant that doesn't exist. */
export function chosenOf(world: World, good: Good, { variantId, optionIds }: Chosen) {
  const { discount } = good;
  const { variants, options = [] } = good.choices;
  if (variants) {
    const variant = variants.find(({ id }) => id === variantId);
    if (!variant) return undefined;
    const { id, price, stock } = variant;
    return {
      price,
      discounted: reducedBy(price, discount),
      variant: attributesOf(variant),
      stock: leftOf(world).get(id) ?? stock,
    };
  }
  const added = options
    .flatMap(({ values }) => values)
    .filter(({ id }) => optionIds.includes(id))
    .reduce((sum, { price }) => sum + price, good.price);
  return { price: added, discounted: reducedBy(added, discount), stock: stockOf(world, good) };
}
type Chosen = { variantId?: number; optionIds: number[] };

/** The same as the platform tells it. */
export const productsOf = (world: World) => goods.map((good) => productOf(world, good));

function productOf(world: World, good: Good) {
  const { idProducts, title, price, discount, merchant } = good;
  const { options, groups, variants } = good.choices;
  const prices = variants?.map((variant) => variant.price) ?? [price];
  const [low, high] = [Math.min(...prices), Math.max(...prices)];
  const stock = stockOf(world, good);
  return {
    idProducts,
    productType: variants ? 'VARIANT' : 'SIMPLE',
    title,
    description: describe(title, merchant.name),
    merchantName: merchant.name,
    fkUser: merchant.fkUser,
    idPlimMerchant: merchant.idPlims,
    idZoneG: merchant.fkUser,
    urlImage: pictureAddress(world, title),
    imagePreview: pictureAddress(world, title),
    orig_price: toAmount(price),
    minPrice: toAmount(low),
    maxPrice: toAmount(high),
    discount,
    discountPrice: toAmount(good.discounted),
    discountedMinPrice: toAmount(reducedBy(low, discount)),
    discountedMaxPrice: toAmount(reducedBy(high, discount)),
    stockInUse: stock,
    quantity: stock,
    listAttribute: (options ?? []).map(({ id, name, type, values }) => ({
      id,
      name,
      type: type === 'one' ? 1 : 2,
      idProduct: idProducts,
      lstAttributeValue: values.map((value) => ({
        id: value.id,
        valueAttribute: value.name,
        priceByAttribute: toAmount(value.price),
      })),
    })),
    options: (groups ?? []).map(({ id, name, values }) => ({
      id,
      name,
      values: values.map((value) => ({ id: value.id, value: value.name })),
    })),
    variants: (variants ?? []).map((variant) => ({
      id: variant.id,
      price: toAmount(variant.price),
      discountedPrice: toAmount(reducedBy(variant.price, discount)),
      stockInUse: leftOf(world).get(variant.id) ?? variant.stock,
      attributes: attributesOf(variant),
      media: mediaOf(world, title, variant),
    })),
    locale: bahamas,
  };
}

function mediaOf(world: World, title: string, { id, made, hasVideo }: Variant) {
  const name = [title, ...made.map(({ value }) => value.name)].join(' ');
  const picture = { id, mediaType: 0, mediaUrl: pictureAddress(world, name) };
  const video = { id: id + 1000, mediaType: 1, mediaUrl: `${world.address}/videos/${id}.mp4` };
  return hasVideo ? [picture, video] : [picture];
}

const describe = (title: string, seller: string) =>
  title in choices
    ? [
        `${title} from ${seller}, made on the islands in small numbers.`,
        'Every piece is looked at by hand before it leaves the workshop, so no two are quite the same.',
        'Keep it out of the sun when you do not use it, and away from salt water unless it is made for it.',
        'Pick yours up at the store, where somebody can show you how it is meant to be used, or have it ' +
          'brought to your door anywhere on New Providence.',
        'If it is not what you hoped for, bring it back within two weeks with its code, and choose ' +
          'another one or take your money back.',
      ].join('\n\n')
    : title;
