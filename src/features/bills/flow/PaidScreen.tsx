import { StyleSheet, View } from 'react-native';
import { scaled, useRouteParams } from '@/core';
import { Container, Content, Divider, Header, LightTheme, Text } from '@/common-ui';
import { Party } from '@/domain/paying/Party';
import { ResultMark } from '@/domain/paying/ResultMark';
import { useReadFirst } from '@/domain/paying/useReadFirst';
import { translate } from '../texts';
import { FactRows } from './FactRows';
import { useTestIDs } from './testIDs';

/** That a bill is paid, how much it was, and to whom. */
export default function BillPaidScreen() {
  const paid = useRouteParams<'payBillSuccessScreen'>();
  const { storeInfo, billPayCourtExtraInfo = {} } = paid;
  const idOf = useTestIDs();
  useReadFirst();
  const facts = {
    serviceName: {
      name: translate('payBill.payBillSuccess.service'),
      value: translate('payBill.payBillSuccess.payBill'),
    },
    ...billPayCourtExtraInfo,
  };
  const extras = {
    fee: { name: translate('payBill.payBillSuccess.fee'), value: paid.feeValue },
    memoText: { name: translate('payBill.payBillSuccess.memo'), value: paid.memoValue },
  };
  return (
    <Container
      HeaderComponentContainer={
        <Header
          title={translate('payBill.payBillSuccess.title')}
          showBackButton={false}
          showHomeButton
        />
      }
      style={styles.screen}
      testID={idOf('container')}
    >
      <Content scrollEnabled contentContainerStyle={styles.body} testID={idOf('content')}>
        <View style={styles.moment} testID={idOf('paymentStatus')}>
          <ResultMark isSuccess />
          <Text
            variants="bodyLarge"
            color={colors.secondaryText}
            testID={idOf('paymentStatusLabel')}
          >
            {translate('payBill.payBillSuccess.paid')}
          </Text>
          <Text variants="h3" testID={idOf('paymentStatusValue')}>
            {paid.amountValue}
          </Text>
        </View>
        <Party
          isRow
          image={storeInfo?.storeImage}
          name={storeInfo?.name}
          testIDs={{
            whole: idOf('merchant'),
            image: idOf('merchantLogo'),
            name: idOf('merchantName'),
          }}
        />
        <Divider />
        <View style={styles.rows}>
          <FactRows facts={facts} idOf={idOf} staysEmpty />
          <FactRows facts={extras} idOf={idOf} />
        </View>
      </Content>
    </Container>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background },
  body: { gap: scaled(space[6]), paddingVertical: scaled(space[10]) },
  moment: { alignItems: 'center', gap: scaled(space[2]) },
  rows: { gap: scaled(space[4]) },
});
