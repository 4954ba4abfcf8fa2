import { StyleSheet, View } from 'react-native';
import { scaled, useRouteParams } from '@/core';
import { AmountInput, FormField, LightTheme, MemoInput, Text, TextInputBase } from '@/common-ui';
import { translate } from '../texts';
import { AccountCard } from './AccountCard';
import type { Bill } from './bill';
import { flows } from './flows';
import { StepFrame } from './StepFrame';
import { useTestIDs } from './testIDs';
import { useAmount } from './useAmount';

/** How much of a bill the member pays, and a word along with it. */
export function BillAmount({ bill }: { bill: Bill }) {
  const { hasOwnNumber, startsWithAmount = false, memoLength } = flows[bill.kind];
  const { form, payAll } = useAmount(bill);
  const idOf = useTestIDs();
  const isFixed = bill.start === 'fixed';
  const title = hasOwnNumber ? 'payBill.billDetails.title' : 'bahamasCable.paymentDetails.title';
  return (
    <StepFrame title={translate(title)} biller={bill.biller} form={form}>
      {hasOwnNumber ? (
        <FormField form={form} name="number">
          {({ input }) => (
            <TextInputBase.WithLabel
              {...input}
              label={translate('payBill.billDetails.billNumber')}
              placeholder={translate('payBill.billDetails.billNumber')}
              messageDescription={translate('payBill.billDetails.billNumberGuild')}
              maxLength={250}
              testID={idOf('accountNumberInput')}
            />
          )}
        </FormField>
      ) : (
        <AccountCard bill={bill} style={styles.account} testID={idOf('accountNumberInfo')} />
      )}
      <View style={styles.amount}>
        <Text variants="bodyLargeBold">{translate('payBill.billDetails.amount')}</Text>
        <FormField form={form} name="amount">
          {({ amountInput }) => (
            <AmountInput
              {...amountInput}
              status={isFixed ? 'Readonly' : amountInput.status}
              autoFocus={startsWithAmount && !isFixed}
              rightlabel={bill.due === undefined ? undefined : translate('max')}
              onRightLabelPress={payAll}
              testID={idOf('amountInput')}
            />
          )}
        </FormField>
      </View>
      <FormField form={form} name="memo">
        {({ input }) => (
          <MemoInput
            {...input}
            label={translate('payBill.billDetails.memo')}
            placeholder={translate('payBill.billDetails.plMemo')}
            maxLength={memoLength}
            autoFocus={isFixed}
            testID={idOf('memoInput')}
          />
        )}
      </FormField>
    </StepFrame>
  );
}

/** For a bill that was looked up. */
export default function BillAmountScreen() {
  return <BillAmount {...useRouteParams<'bahamasCablePaymentDetailsScreen'>()} />;
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  account: { backgroundColor: colors.gray },
  amount: { gap: scaled(space[2]) },
});
