import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Header, LightTheme, Panel } from '@/common-ui';
import { PaymentTargetInfoItem } from '@/domain/cards/PaymentTargetInfoItem';
import { FlowArrow } from '@/domain/cards/PaymentTargetsFlow';
import { CashierCode } from '@/domain/paying/CashierCode';
import { OrderItemSelect } from '@/domain/paying/OrderItemSelect';
import { translate } from '../texts';
import { useWithdrawInStore } from './useWithdrawInStore';

const testID = 'withdraw_in_store_screen';

/** The code for which a cashier pays out the amount. */
export default function WithdrawInStoreScreen() {
  const { sourceCard, amount, code, isAsking, askAgain } = useWithdrawInStore();
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('payment.withdrawInStore.title')} />}
      testID={testID}
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <Panel style={styles.panel}>
          <CashierCode
            code={code}
            isAsking={isAsking}
            onAskAgain={askAgain}
            testID={`${testID}_qr`}
          />
          <PaymentTargetInfoItem card={sourceCard} testID={`${testID}_card`} />
          <FlowArrow />
          <OrderItemSelect
            title={translate('payment.withdrawInStore.cash')}
            amount={amount}
            hasDecimals
            titleTestID={`${testID}_cash_title`}
            valueTestID={`${testID}_cash_amount`}
          />
        </Panel>
      </Content>
    </Container>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { padding: scaled(sizes.horizontalPadding) },
  panel: { gap: scaled(space[4]), paddingVertical: scaled(space[6]) },
});
