import { StyleSheet, View } from 'react-native';
import { moneyOf, scaled, useRouteParams } from '@/core';
import { Detail, Divider, LightTheme, Note, Text } from '@/common-ui';
import { ResultMark } from '@/domain/paying/ResultMark';
import { LastDetails, ResultFrame } from './blocks';
import { translate } from './texts';

const testID = 'payment_status_invoice';

/** A withdrawal to a bank is asked for, and not done yet. */
export default function WithdrawRequestScreen() {
  const { amountValue, feeValue, memoValue } =
    useRouteParams<'withdrawToBankAccountStatusScreen'>();
  return (
    <ResultFrame
      isSuccess
      title={translate('withdrawBankAccount.titleSuccess')}
      contentStyle={styles.body}
      testID="withdraw_bank_account_status_screen"
    >
      <View style={styles.moment}>
        <ResultMark isSuccess />
        <Text variants="bodyLarge" color={colors.secondaryText} testID="payment_status_title">
          {translate('withdrawBankAccount.withdrawAmount')}
        </Text>
        <Text
          variants="h3"
          textAlignCenter
          numberOfLines={2}
          adjustsFontSizeToFit
          testID="payment_status_value"
        >
          {moneyOf(amountValue, undefined, true)}
        </Text>
      </View>
      <Note>{translate('withdrawBankAccount.alertSuccess')}</Note>
      <Divider />
      <Detail
        label={translate('payment.paymentStatus.service')}
        value={translate('withdrawBankAccount.toBankAccount')}
        testID={`${testID}_info`}
        labelID={`${testID}_service`}
      />
      <LastDetails fee={feeValue} memo={memoValue} testID={testID} />
    </ResultFrame>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[6]), paddingVertical: scaled(space[10]) },
  moment: { alignItems: 'center', gap: scaled(space[2]) },
});
