import { useState } from 'react';
import { changed } from '@/api';
import { AppService, moneyOf, useRouteParams } from '@/core';
import { withCheckedPin } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import { endPayment } from '@/domain/paying/endPayment';
import { paidFigure, toldPrice } from '@/domain/paying/figures';
import { accepted } from '@/domain/paying/outcomes';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { type CardWay, type Payer, useCardPayment } from '@/domain/paying/useCardPayment';
import { WithPaymentCards } from '@/domain/paying/WithPaymentCards';
import { paymentForDonateByQuorra } from '../givingCases';
import type { ProjectDetail } from '../project';
import { translate } from '../texts';

const headerTitle = translate('quorra.confirmation.title');

type Paid = { amount?: unknown; amountFormated?: string | null } | null | undefined;

/** Nothing is added to what a member gives. */
const give = (project: ProjectDetail, total: number): CardWay<{ total: number }, Paid> => ({
  quote: async ({ card }) => accepted({ choices: { card }, figures: { total } }),
  async pay({ choices: { card }, figures }, pin) {
    const outcome = await paymentForDonateByQuorra({ project, amount: figures.total, card, pin });
    // Also where it failed: the project may have ended, or have got the money all the same.
    changed('getCauseList');
    return outcome;
  },
  confirm: withCheckedPin,
  telling: () => ({ useServerMessage: true }),
});

/** Projects take the member's own cash card. */
const cashCards = (cards: CardRecord[]) =>
  cards.filter(({ accountType }) => accountType === AccountType.DEFAULT_CASH_CARD);

function Confirmation(payer: Payer) {
  const { project, amount } = useRouteParams<'quorraConfirmationScreen'>();
  const [way] = useState(() => give(project, amount));
  const currency = project.currency || AppService.instance.currency;
  const { confirmation } = useCardPayment(way, payer, ({ paid }) => {
    endPayment('paymentStatusNewScreen', {
      isPaymentSuccess: true,
      paymentService: PaymentService.quorra,
      statusLabel: StatusLabel.quorraSuccess,
      amountValue: toldPrice(paid?.amountFormated)
        ? paid?.amountFormated
        : moneyOf(paidFigure(paid?.amount, amount), currency, true),
      projectName: project.name,
    });
  });
  return (
    <PaymentConfirmation
      {...confirmation}
      headerTitle={headerTitle}
      projectImg={project.logoUrl ?? ''}
      projectTitle={project.name ?? ''}
      projectSubTitle1={
        project.ownerName
          ? translate('quorra.confirmation.ownerName', { ownerName: project.ownerName })
          : undefined
      }
      currency={currency}
      summary={[{ title: translate('quorra.confirmation.subtotal'), amount }]}
    />
  );
}

/** What the member gives to a project, and with which card. */
export default function DonationScreen() {
  return (
    <WithPaymentCards headerTitle={headerTitle} pick={cashCards}>
      {(payer) => <Confirmation {...payer} />}
    </WithPaymentCards>
  );
}
