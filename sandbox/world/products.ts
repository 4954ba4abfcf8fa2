import { pictureAddress } from '../pictures';
import type { World } from '.';
import { merchants } from './merchants';
import { bahamas, toAmount } from './money';

const rows: [title: string, price: number, discount: number][] = [
  ['Straw Hat', 2_450, 20],
  ['Conch Shell Lamp', 6_900, 15],
  ['Island Coffee Beans', 1_275, 10],
  ['Beach Towel', 1_999, 10],
  ['Guava Jam', 650, 5],
  ['Snorkel Set', 4_500, 5],
  ['Rum Cake', 1_800, 0],
  ['Sea Salt', 499, 0],
];

/** What merchants sell. Prices are in cents. */
export const goods = rows.map(([title, price, discount], index) => ({
  idProducts: index + 1,
  title,
  price,
  discount,
  discounted: Math.round((price * (100 - discount)) / 100),
  stock: 25,
  merchant: merchants[index % merchants.length]!,
}));

/** The same as the platform tells it. */
export const productsOf = (world: World) =>
  goods.map(({ idProducts, title, price, discount, discounted, stock, merchant }) => ({
    idProducts,
    productType: 'SIMPLE',
    title,
    description: title,
    merchantName: merchant.name,
    fkUser: merchant.fkUser,
    idPlimMerchant: merchant.idPlims,
    urlImage: pictureAddress(world, title),
    imagePreview: pictureAddress(world, title),
    orig_price: toAmount(price),
    minPrice: toAmount(price),
    maxPrice: toAmount(price),
    discount,
    discountPrice: toAmount(discounted),
    discountedMinPrice: toAmount(discounted),
    discountedMaxPrice: toAmount(discounted),
    stockInUse: stock,
    quantity: stock,
    listAttribute: [],
    locale: bahamas,
  }));
