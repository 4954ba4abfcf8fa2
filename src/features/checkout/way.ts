import { jsonText } from '@/api';
import {
  AppService,
  type AuthRoot,
  authSelectors,
  convertToNumberSafely as number,
  memberId,
  roundMoney,
  store,
} from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { WalletItem } from '@/domain/cards/WalletItem';
import type { Discounts } from '@/domain/discounts/discounts';
import { discountsAnew } from '@/domain/discounts/discountsAnew';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { availableItems, type Cart, currencyOf, isPriced, priceOfCart } from '@/domain/orders/cart';
import { noTotal } from '@/domain/paying/outcomes';
import { agreedIn, type Sum, sumUp } from '@/domain/paying/sumUp';
import { writeDiscounts } from '@/domain/paying/writeDiscounts';
import type { PaymentWay, Quote } from '@/domain/paying/usePaying';
import { randomUUID } from '@/platform/uuid';
import { paymentCart, type Receipt } from './checkoutCases';
import { deliveryInfoOf, type Shipping } from './shipping';

export type OrderChoices = Discounts & { card?: CardRecord; pointRate?: number };
type OrderQuote = Quote<OrderChoices, Sum>;

/** The merchant whose cart it is, as payments know merchants. */
export const merchantOf = ({ merchant, locale }: Cart): StoreInfo => ({
  fkUser: number(merchant?.fkUser),
  idPlims: number(merchant?.idPlims),
  idZoneG: number(merchant?.idZoneG),
  plimName: merchant?.plimName,
  locale,
});

function requestOf(cart: Cart, shipping: Shipping, { choices, figures }: OrderQuote, pin: string) {
  const root = store.getState<AuthRoot>();
  const { token, sessionID } = authSelectors.getLoginInformation(root) ?? {};
  const member = { token: token ?? '', deviceID: authSelectors.getDeviceId(root) };
  const merchantId = merchantOf(cart).fkUser ?? -1;
  const card = new WalletItem(choices.card);
  const delivery = deliveryInfoOf(shipping);
  return {
    cartId: number(cart.cartId),
    version: number(cart.version),
    fkMerchantId: merchantId,
    walletPin: pin,
    isNfc: false,
    productInfoArray: jsonText(
      availableItems(cart).map(({ listAttribute, idProducts, quantity }) => ({
        listAttribute: listAttribute ?? [],
        productId: idProducts ?? '',
        quantity: quantity ?? 0,
      })),
    ),
    amountOrigin: figures.beforeFee,
    point: choices.points ?? 0,
    pointRedeem: choices.points ?? 0,
    ...writeDiscounts(choices, figures, currencyOf(cart) ?? AppService.instance.currency),
    deliverOption: shipping.shippingType === 'DELIVERY' ? ('2' as const) : ('1' as const),
    deliveryInfo: delivery ? jsonText(delivery) : ('' as const),
    userInfo: jsonText({ ...member, userIdReceiver: memberId() }),
    creditCardInfo: sessionID ? jsonText({ sessionId: sessionID }) : ('' as const),
    paymentMethod: card.accountTypeString,
    plimInfo: jsonText({
      ...member,
      orderID: randomUUID(),
      amount: figures.grandTotal,
      channel: card.getChannel(),
      userApp: memberId(),
      fkUserId: merchantId,
      cardToken: card.velmoPlimToken,
    }),
  };
}

/** Pays one cart, whose lines, version and price belong together, and has it sent as is shown by then. */
export const payCart = (
  cart: Cart,
  shippingNow: () => Shipping,
): PaymentWay<OrderChoices, Sum, Receipt> => {
  const merchant = merchantOf(cart);
  const quote = async (choices: OrderChoices) =>
    isPriced(cart)
      ? sumUp(choices, { merchant, subTotal: priceOfCart(cart), extra: number(cart.vat) })
      : noTotal;
  return {
    quote,
    /** The cart's own prices belong to its version, which the server compares. */
    async quoteAnew(choices) {
      const now = await discountsAnew(choices, {
        merchantId: merchant.fkUser || -1,
        idProducts: (cart.cartItems ?? []).map(({ idProducts }) => idProducts).join(','),
      });
      if (now.kind !== 'accepted') return now;
      const { pointRate } = now.result;
      return quote({ ...now.result, pointRate: pointRate && roundMoney(pointRate) });
    },
    settles: agreedIn,
    pay: (paid, pin) => paymentCart(requestOf(cart, shippingNow(), paid, pin)),
    telling: () => ({ useServerMessage: true }),
  };
};
