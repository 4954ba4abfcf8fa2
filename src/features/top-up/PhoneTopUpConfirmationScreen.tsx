import { appEvents, EventKeys, NavigationService, useRouteParams } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { AccountType } from '@/domain/cards/vocabulary';
import { moneyOf } from '@/domain/paying/OrderItemSelect';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { PayeePanel } from '@/domain/paying/PicturePanel';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { useCardPayment } from '@/domain/paying/useCardPayment';
import { translate } from './texts';
import { isPlan, titleOf, type TopUp } from './topUp';
import { payTopUp } from './way';

const title = translate('phoneTopUp.confirmation.title');
const testIDs = {
  skeleton: 'ConfirmationScreen_container_skeleton',
  summary: 'ConfirmationScreen_summary',
  foot: 'ConfirmationScreen_pay_button',
};

const paying: unknown[] = [AccountType.DEFAULT_CASH_CARD, AccountType.SAND_DOLLAR_CARD];

function showPaid(topUp: TopUp, amount: number) {
  const { name, logo } = topUp.provider;
  appEvents.emit(EventKeys.getCardList);
  NavigationService.navigate('paymentStatusNewScreen', {
    amountValue: amount,
    paymentService: isPlan(topUp) ? PaymentService.buyPhonePlan : PaymentService.topUpPhone,
    statusLabel: StatusLabel.default,
    phoneTopUpService: { name, logo, type: titleOf(topUp) },
  });
}

/** This provider's plans have no loans. */
const withoutLoans = 'AL';

type ConfirmationProps = { topUp: TopUp; cards: CardRecord[]; askCardsAgain: () => void };

function Confirmation({ topUp, cards, askCardsAgain }: ConfirmationProps) {
  const payment = useCardPayment(payTopUp(topUp), { cards, askCardsAgain });
  const { total = topUp.amount, currentDebt, currency } = payment.figures ?? {};
  const hasLoan = currentDebt !== undefined && topUp.provider.code !== withoutLoans;
  async function pay() {
    const done = await payment.pay();
    if (done) showPaid(topUp, done.paid);
  }
  return (
    <PaymentConfirmation
      headerTitle={title}
      payee={
        <PayeePanel
          logo={topUp.provider.logo}
          name={topUp.plan?.name ?? translate('phoneTopUp.confirmation.prepaidTopUp')}
          lines={[topUp.phone, moneyOf(topUp.amount)]}
        />
      }
      cardList={cards}
      itemSelected={payment.choices.card}
      onSelected={payment.chooseCard}
      summary={[
        { title: translate('phoneTopUp.confirmation.subtotal'), amount: total },
        ...(hasLoan
          ? [{ title: translate('phoneTopUp.confirmation.currentDebt'), amount: currentDebt }]
          : []),
      ]}
      currency={currency}
      total={payment.figures?.total}
      grandTotal={payment.figures?.total}
      isRefresh={payment.isRefreshing}
      onRefresh={payment.refresh}
      isAsking={payment.isAsking}
      isPay={payment.isPaying}
      onProcessPayment={() => void pay()}
      testIDs={testIDs}
    />
  );
}

/** What is bought for whose phone, and the button that pays it. */
export default function PhoneTopUpConfirmationScreen() {
  const topUp = useRouteParams<'phoneTopUpConfirmationScreen'>();
  const { cards: known, isWaiting, askAgain } = usePaymentCards();
  const cards = known.filter(({ accountType }) => paying.includes(accountType));
  if (isWaiting) return <PaymentConfirmation headerTitle={title} isLoad testIDs={testIDs} />;
  return (
    <Confirmation
      // Cards that come late are paid with as if they had been there.
      key={String(!!cards.length)}
      topUp={topUp}
      cards={cards}
      askCardsAgain={askAgain}
    />
  );
}
