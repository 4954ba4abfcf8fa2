import type { Selected } from '@/api/registry';
import type { cart } from '@/api/registries/records/carts';
import { convertToNumberSafely, roundMoney } from '@/core';
import { toldPrice } from '@/domain/paying/figures';

/** What a member is about to buy from one merchant. Each change on the server gives it another `version`. */
export type Cart = Partial<Selected<typeof cart>>;
export type CartItem = NonNullable<Cart['cartItems']>[number];

export const quantityOf = (item: Partial<CartItem>) => convertToNumberSafely(item.quantity);
export const stockOf = (item: Partial<CartItem>) => convertToNumberSafely(item.stockInUse);

/** The lines that can be bought now. */
export const availableItems = ({ cartItems }: Cart) =>
  (cartItems ?? []).filter((item) => stockOf(item) > 0);

/** Whether it's known what each of these lines costs, and the tax on them where there is one. */
export const isPriced = (cart: Cart) =>
  [cart.vat ?? 0, ...availableItems(cart).map(({ discountPrice }) => discountPrice)].every(
    (price) => toldPrice(price) !== undefined,
  );

/** What these lines come to, before tax. */
export const priceOfCart = (cart: Cart) =>
  roundMoney(
    availableItems(cart).reduce(
      (sum, item) => sum + (item.discountPrice ?? 0) * quantityOf(item),
      0,
    ),
  );

/** The currency of all its amounts. */
export const currencyOf = ({ locale }: Pick<Cart, 'locale'>) => locale?.currency ?? undefined;
