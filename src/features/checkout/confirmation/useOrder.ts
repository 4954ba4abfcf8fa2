import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { changed, type Outcome } from '@/api';
import { AppService, NavigationService, PopupManager, toMoneyString, roundMoney } from '@/core';
import { useLatest, withPin } from '@/common-ui';
import { isSameCard } from '@/domain/cards/cardRecord';
import type { usePaymentCards } from '@/domain/cards/usePaymentCards';
import type { Discount } from '@/domain/discounts/DiscountDrawers';
import { type Cart, currencyOf } from '@/domain/orders/cart';
import { validateCartVersionForUser } from '@/domain/orders/cartCases';
import { showCartError } from '@/domain/orders/showCartError';
import { pointsFor } from '@/domain/paying/amounts';
import { endPayment } from '@/domain/paying/endPayment';
import { paidFigure } from '@/domain/paying/figures';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import type { Sum } from '@/domain/paying/sumUp';
import { useCashback } from '@/domain/paying/useCashback';
import { useOfferedCard } from '@/domain/paying/useOfferedCard';
import { usePaying } from '@/domain/paying/usePaying';
import { usePoints } from '@/domain/paying/usePoints';
import { usePresentRate } from '@/domain/paying/usePresentRate';
import type { Receipt } from '../checkoutCases';
import { translate, type TextKey } from '../texts';
import { merchantOf, payCart } from '../way';
import type { useShipping } from './useShipping';

const remind = (key: TextKey) => PopupManager.instance?.show({ message: translate(key) });

/** Shows what was really charged, in the currency of the cart. */
function showPaid(cart: Cart, { grandTotal, fee }: Sum, receipt: Receipt) {
  const symbol = currencyOf(cart) ?? AppService.instance.currency;
  endPayment('paymentStatusNewScreen', {
    amountValue: toMoneyString(grandTotal, { symbol }),
    feeValue: toMoneyString(paidFigure(receipt.userFee, fee), { symbol }),
    storeInfo: {
      storeImage: receipt.imagePaySuccess ?? cart.merchant?.imageMedium,
      name: receipt.merchantName ?? cart.merchant?.plimName,
    },
    paymentService: PaymentService.shopping,
    statusLabel: StatusLabel.default,
  });
}

type Given = {
  cart: Cart;
  shipping: ReturnType<typeof useShipping>;
  paymentCards: ReturnType<typeof usePaymentCards>;
};

/** A cart's payment, from its figures to its end. */
export function useOrder({ cart, shipping, paymentCards }: Given) {
  const { cards, askAgain } = paymentCards;
  const navigation = useNavigation();
  const [merchant] = useState(() => merchantOf(cart));

  function showCart() {
    shipping.forget();
    changed('cartListFetching');
    NavigationService.navigate('shoppingCartScreen');
  }
  /** Nobody gives a PIN for a cart that isn't the one on the screen any more. */
  const confirm: typeof withPin = async (operation, options) => {
    const tell = (outcome: Outcome<unknown>) => showCartError(outcome, showCart, options);
    const { cartId, version } = cart;
    const check = await validateCartVersionForUser({
      cartId: cartId ?? 0,
      version: version ?? 0,
    });
    // Who has left meanwhile pays nothing.
    if (!navigation.isFocused()) return { kind: 'closed' };
    if (check.kind === 'accepted') return withPin(operation, { ...options, tell });
    tell(check);
    return check;
  };
  const shippingNow = useLatest(() => shipping.chosen);
  const payment = usePaying(
    { ...payCart(cart, shippingNow), confirm },
    { choices: { card: cards[0] } },
  );
  const { choices, figures } = payment;

  useOfferedCard(paymentCards, payment, cards[0]);

  const points = usePoints(merchant, { isTold: true });
  const rate = roundMoney(points.rate);
  usePresentRate(rate, payment);
  // Nothing until one is opened: until then the screen doesn't draw them.
  const [openDrawer, setOpenDrawer] = useState<Discount | 'none'>();
  const [isChecking, setChecking] = useState(false);

  /** By what is known once the shipping is settled. */
  const goOn = useLatest(async () => {
    if (!cards.some((card) => isSameCard(card, choices.card))) {
      askAgain();
      return remind('order.pleaseSelectCardMethod');
    }
    const done = await payment.pay();
    if (done) return showPaid(cart, done.quote.figures, done.paid);
    askAgain();
    shipping.askAgain();
  });

  return {
    ...payment,
    isPaying: payment.isPaying || isChecking,
    cashback: useCashback(merchant, figures),
    points: {
      rate,
      balance: points.balance,
      amount: figures?.pointDiscount ?? 0,
      most: rate && figures ? pointsFor(figures.beforeFee, rate) + (choices.points ?? 0) : 0,
    },
    openDrawer,
    setOpenDrawer,
    async pay() {
      if (isChecking) return;
      setChecking(true);
      const isReady = await shipping.isReady();
      setChecking(false);
      // Who has left meanwhile pays nothing.
      if (isReady && navigation.isFocused()) await goOn();
    },
  };
}
