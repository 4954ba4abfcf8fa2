import { moneyOf, useRouteParams } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import { endPayment } from '@/domain/paying/endPayment';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { PayeePanel } from '@/common-ui';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { type Payer, useCardPayment } from '@/domain/paying/useCardPayment';
import { WithPaymentCards } from '@/domain/paying/WithPaymentCards';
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
const cardsOf = (cards: CardRecord[]) =>
  cards.filter(({ accountType }) => paying.includes(accountType));

function showPaid(topUp: TopUp, amount: number, currency?: string) {
  const { name, logo } = topUp.provider;
  endPayment('paymentStatusNewScreen', {
    amountValue: moneyOf(amount, currency),
    paymentService: isPlan(topUp) ? PaymentService.buyPhonePlan : PaymentService.topUpPhone,
    statusLabel: StatusLabel.default,
    phoneTopUpService: { name, logo, type: titleOf(topUp) },
  });
}

/** This provider's plans have no loans. */
const withoutLoans = 'AL';

function Confirmation(payer: Payer) {
  const topUp = useRouteParams<'phoneTopUpConfirmationScreen'>();
  const { figures, confirmation } = useCardPayment(payTopUp(topUp), payer, ({ paid, quote }) =>
    showPaid(topUp, paid, quote.figures.currency),
  );
  const { total = topUp.amount, currentDebt } = figures ?? {};
  const currency = figures?.currency ?? topUp.plan?.currency ?? undefined;
  const hasLoan = currentDebt !== undefined && topUp.provider.code !== withoutLoans;
  return (
    <PaymentConfirmation
      {...confirmation}
      headerTitle={title}
      payee={
        <PayeePanel
          logo={topUp.provider.logo}
          name={topUp.plan?.name ?? translate('phoneTopUp.confirmation.prepaidTopUp')}
          lines={[topUp.phone, moneyOf(topUp.amount, topUp.plan?.currency)]}
        />
      }
      summary={[
        { title: translate('phoneTopUp.confirmation.subtotal'), amount: total },
        ...(hasLoan
          ? [{ title: translate('phoneTopUp.confirmation.currentDebt'), amount: currentDebt }]
          : []),
      ]}
      currency={currency}
      isShowSeparator
      testIDs={testIDs}
    />
  );
}

/** What is bought for whose phone, and the button that pays it. */
export default function PhoneTopUpConfirmationScreen() {
  return (
    <WithPaymentCards headerTitle={title} pick={cardsOf} waitsForServer testIDs={testIDs}>
      {(payer) => <Confirmation {...payer} />}
    </WithPaymentCards>
  );
}
