import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Header } from '@/common-ui/frame';
import { AmountInput } from '@/common-ui/inputs/amount-input';
import { LightTheme } from '@/common-ui/theme';
import type { CardRecord } from '@/domain/cards/cardRecord';
import {
  PaymentTargetsFlow,
  type PaymentTargetsFlowProps,
} from '@/domain/cards/PaymentTargetsFlow';
import { OrderItemSelect } from './OrderItemSelect';
import { translate } from './texts';
import { type MoveWay, useMoveMoney } from './useMoveMoney';
import { YouWillPay } from './YouWillPay';

type MoveMoneyScreenProps<Moved> = {
  way: MoveWay<Moved>;
  /** Pays it. */
  source: CardRecord;
  ends: PaymentTargetsFlowProps;
  /** The button's word. */
  action: string;
  onMoved: (moved: Moved) => void;
  /** Further fields. */
  children?: ReactNode;
  testID: string;
};

/** How much goes from here to there, and what that costs. */
export function MoveMoneyScreen<Moved>(props: MoveMoneyScreenProps<Moved>) {
  const { way, source, ends, action, onMoved, children, testID } = props;
  const { amount, figures, problem, isAsking, isPaying, ...payment } = useMoveMoney(way, source);
  async function move() {
    const done = await payment.pay();
    if (done) onMoved(done.paid);
  }
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('payment.loadWithCard.title')} />}
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <PaymentTargetsFlow {...ends} testID={`${testID}_flow`} />
        <AmountInput
          value={amount}
          onChangeValue={payment.changeAmount}
          onBlur={payment.touch}
          disabled={isPaying}
          status={problem ? 'Error' : 'Normal'}
          messageError={problem}
          testID={`${testID}_amount`}
        />
        {!!figures?.fee && (
          <OrderItemSelect
            title={translate('payment.paymentConfirm.fee')}
            amount={figures.fee}
            valueTestID={`${testID}_fee`}
          />
        )}
        {children}
      </Content>
      <YouWillPay
        total={figures?.total}
        loadingTotal={isAsking}
        loadingPayment={isPaying}
        action={action}
        disabled={!amount || !!problem}
        onProcessPayment={() => void move()}
        testID={testID}
      />
    </Container>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
});
