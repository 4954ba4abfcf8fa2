import type { ComponentProps } from 'react';
import { translate } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { PaymentTargetInfoItem } from '@/domain/cards/PaymentTargetInfoItem';
import { endOf } from '@/domain/cards/PaymentTargetsFlow';
import type { Lack } from '@/domain/cards/useOwnCard';
import { endPayment } from '@/domain/paying/endPayment';
import { MoveMoneyScreen, type MoveMoneyScreenProps } from '@/domain/paying/MoveMoneyScreen';
import { type PaymentResult, PaymentService, StatusLabel } from '@/domain/paying/result';

export type Loaded = Pick<PaymentResult, 'amountValue' | 'feeValue'>;

type LoadAmountProps = Omit<
  MoveMoneyScreenProps<Loaded>,
  'ends' | 'action' | 'onMoved' | 'testIDs'
> & {
  target: CardRecord;
  /** Why the member's own card isn't there. */
  lack?: Lack;
  /** What the money comes from, where that isn't a card. */
  from?: ComponentProps<typeof PaymentTargetInfoItem>;
  buttonTestID: string;
};

function showEnd(loaded: Loaded) {
  endPayment('paymentStatusNewScreen', {
    ...loaded,
    paymentService: PaymentService.cardLoad,
    statusLabel: StatusLabel.loadSuccess,
  });
}

const flow = 'load_card_payment_flow';

/** How much one of the member's cards is loaded with, and from where. */
export const LoadAmount = ({
  source,
  target,
  lack,
  from,
  buttonTestID,
  ...rest
}: LoadAmountProps) => (
  <MoveMoneyScreen
    {...rest}
    source={source}
    ends={{
      top: { ...endOf(target, lack), testID: `${flow}_card_target` },
      bottom: { ...(from ?? endOf(source, lack)), testID: `${flow}_card_source` },
      pointsUp: true,
    }}
    action={translate('load')}
    onMoved={showEnd}
    testIDs={{
      amount: 'load_card_enter_amount',
      fee: 'load_card_enter_fee',
      total: 'load_card_you_will_pay',
      button: buttonTestID,
    }}
  />
);
