import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import {
  AmountInput,
  type AmountInputProps,
  Container,
  Content,
  Header,
  LightTheme,
} from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import {
  PaymentTargetsFlow,
  type PaymentTargetsFlowProps,
} from '@/domain/cards/PaymentTargetsFlow';
import { OrderItemSelect } from './OrderItemSelect';
import { translate } from './texts';
import { type MoveWay, useMoveMoney } from './useMoveMoney';
import { YouWillPay } from './YouWillPay';

export type MoveMoneyScreenProps<Moved> = {
  way: MoveWay<Moved>;
  /** Pays it. */
  source: CardRecord;
  ends: PaymentTargetsFlowProps;
  /** What the amount is counted in, where that isn't the application's currency. */
  entry?: Pick<AmountInputProps, 'currency' | 'rightlabel' | 'forceDecimalDigits'>;
  /** The same of the fee and the total. */
  paidIn?: string | null;
  /** The fee has its row also where there is none. */
  hasFee?: boolean;
  /** What the total is called: "You will pay" when left out. */
  totalTitle?: string;
  /** The button's word. */
  action: string;
  onMoved: (moved: Moved) => void;
  /** Further fields and figures. */
  children?: (move: Omit<ReturnType<typeof useMoveMoney>, 'pay'>) => ReactNode;
  testIDs: Record<'amount' | 'fee' | 'total' | 'button', string> & { content?: string };
};

type MovementProps<Moved> = {
  shown: MoveMoneyScreenProps<Moved>;
  /** Keeps it as it is shown, until it is called with nothing. */
  keep: (shown?: MoveMoneyScreenProps<Moved>) => void;
};

function Movement<Moved>({ shown: props, keep }: MovementProps<Moved>) {
  const { way, source, ends, entry, paidIn, hasFee, totalTitle, action, children, testIDs } = props;
  const { pay, ...move } = useMoveMoney(way, source);
  const { amount, figures, problem, isAsking, isPaying } = move;
  // A card that is still to come has no figures, and may need another way.
  const isWaiting = !!ends.top.isLoading || !!ends.bottom.isLoading;
  /** What the field doesn't say yet, a press on the button brings out. */
  const saysWhatLacks = !!way.judge?.(amount, figures);
  async function onProcessPayment() {
    if (saysWhatLacks) return move.touch();
    keep(props);
    const done = await pay();
    if (done) props.onMoved(done.paid);
    keep();
  }
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('payment.loadWithCard.title')} />}
    >
      <Content scrollEnabled contentContainerStyle={styles.body} testID={testIDs.content}>
        <PaymentTargetsFlow {...ends} />
        <AmountInput
          {...entry}
          value={amount}
          onChangeValue={move.changeAmount}
          onBlur={move.touch}
          disabled={isPaying || isWaiting}
          status={problem ? 'Error' : 'Normal'}
          messageError={problem}
          testID={testIDs.amount}
        />
        {(hasFee || !!figures?.fee) && (
          <OrderItemSelect
            title={translate('payment.paymentConfirm.fee')}
            amount={figures?.fee}
            loading={isAsking}
            unitCurrency={paidIn ?? undefined}
            hasDecimals
            valueTestID={testIDs.fee}
          />
        )}
        {children?.(move)}
      </Content>
      <YouWillPay
        title={totalTitle}
        total={figures?.total}
        currencyUnit={paidIn ?? undefined}
        hasDecimals
        loadingTotal={isAsking}
        loadingPayment={isPaying}
        action={action}
        disabled={(!amount && !saysWhatLacks) || !!problem || isWaiting}
        onProcessPayment={() => void onProcessPayment()}
        testIDs={testIDs}
      />
    </Container>
  );
}

/**
 * How much goes from here to there, and what that costs: with another card at an end, from the start. What the
 * member gives the PIN for stays until that has ended, though another phone has replaced a card meanwhile.
 */
export function MoveMoneyScreen<Moved>(props: MoveMoneyScreenProps<Moved>) {
  const [kept, keep] = useState<MoveMoneyScreenProps<Moved>>();
  const shown = kept ?? props;
  const { top, bottom } = shown.ends;
  return (
    <Movement
      key={`${top.card?.tokenValue} ${bottom.card?.tokenValue}`}
      shown={shown}
      keep={keep}
    />
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
});
