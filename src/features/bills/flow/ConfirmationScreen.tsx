import { AppService, moneyOf, useRouteParams } from '@/core';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { PayeePanel } from '@/common-ui';
import type { Payer } from '@/domain/paying/useCardPayment';
import { WithPaymentCards } from '@/domain/paying/WithPaymentCards';
import { translate } from '../texts';
import type { BillPayment } from './bill';
import { flows } from './flows';
import { money } from './told';
import { useTestIDs } from './testIDs';
import { useConfirmation } from './useConfirmation';

const title = translate('payBill.confirmation.title');

function usePartIDs() {
  const idOf = useTestIDs();
  return {
    container: idOf('container'),
    content: idOf('content'),
    skeleton: idOf('skeleton'),
    cards: idOf('paymentMethodSelector'),
    summary: idOf('summary'),
    memo: idOf('memoText'),
    foot: idOf('submitButton'),
  };
}

function BillerPanel({ payment: { bill, amount } }: { payment: BillPayment }) {
  const { describe, writesAsTenant } = flows[bill.kind];
  const lines = describe?.(bill) ?? [bill.number, writesAsTenant ? moneyOf(amount) : money(amount)];
  const testID = useTestIDs()('merchantInfo');
  const { logo, businessName } = bill.biller;
  return <PayeePanel logo={logo} name={businessName} lines={lines} testID={testID} />;
}

function Confirmation(payer: Payer) {
  const { payment, figures, confirmation } = useConfirmation(payer);
  const { subtotal, fee = 0, currency } = figures ?? {};
  const typed = { amount: payment.amount, currency: AppService.instance.currency };
  const summary = [
    {
      title: translate('payBill.confirmation.subtotal'),
      ...(subtotal === undefined ? typed : { amount: subtotal }),
    },
    { title: translate('payBill.confirmation.fee'), amount: fee },
  ];
  return (
    <PaymentConfirmation
      {...confirmation}
      headerTitle={title}
      payee={<BillerPanel payment={payment} />}
      summary={summary.filter((line) => line.amount)}
      currency={currency}
      hasDecimals={!flows[payment.bill.kind].writesAsTenant || undefined}
      memoText={payment.memo}
      isShowSeparator
      testIDs={usePartIDs()}
    />
  );
}

/** What a bill comes to, and the button that pays it. */
export default function BillConfirmationScreen() {
  const { bill } = useRouteParams<'payBillConfirmationScreen'>();
  return (
    <WithPaymentCards
      headerTitle={title}
      pick={flows[bill.kind].sortCards}
      waitsForServer
      testIDs={usePartIDs()}
    >
      {(payer) => <Confirmation {...payer} />}
    </WithPaymentCards>
  );
}
