import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  AmountInput,
  Container,
  Content,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  MemoInput,
  Text,
  TextInputBase,
} from '@/common-ui';
import { limitProblem } from '@/domain/paying/amountProblem';
import { cleanMemo } from '@/domain/paying/memo';
import { Recipient } from '@/domain/recipients/Recipient';
import { translate } from '../texts';
import { useTransferForm } from './useTransferForm';

/** What is sent, and to whom. */
export default function TransferFormScreen() {
  const { form, address, isAmountLocked, isRecipientLocked, scan } = useTransferForm();
  return (
    <Container HeaderComponentContainer={<Header title={translate('transfer.title')} />}>
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <View style={styles.amount}>
          <Text variants="bodyLargeBold">{translate('transfer.transferAmount')}</Text>
          <FormField form={form} name="amount">
            {({ amountInput, isTouched }) => {
              const figure = Number(amountInput.value);
              // One that is too high is said to be so, and left to the server to judge. None is no fault yet.
              const isJudged = isTouched ? !!amountInput.value : figure > 0;
              const problem = amountInput.messageError ?? (isJudged ? limitProblem(figure) : '');
              return (
                <AmountInput
                  {...amountInput}
                  // Nobody who chooses the recipient first is scolded for an amount that is still to come.
                  onBlur={undefined}
                  messageError={problem}
                  status={problem ? 'Error' : amountInput.status}
                  disabled={isAmountLocked}
                  autoFocus={!isAmountLocked}
                  testID="enter_amount_transfer_money_input"
                />
              );
            }}
          </FormField>
        </View>
        {address === undefined ? (
          <FormField form={form} name="recipient">
            {({ input }) => (
              <Recipient
                {...input}
                status={isRecipientLocked ? 'Readonly' : input.status}
                onScan={scan}
                testID="transfer_recipient"
              />
            )}
          </FormField>
        ) : (
          <TextInputBase.WithLabel
            label={translate('transfer.recipient')}
            value={address}
            status="Disabled"
            testID="transfer_address"
          />
        )}
        <FormField form={form} name="memo">
          {({ input, set }) => (
            <MemoInput
              {...input}
              onChangeText={(typed) => set(cleanMemo(typed))}
              label={translate('transfer.memo')}
              placeholder={translate('transfer.yourMessage')}
              autoFocus={isAmountLocked}
              testID="enter_amount_transfer_body_input"
            />
          )}
        </FormField>
      </Content>
      <FormFooter
        shadow="none"
        form={form}
        text={translate('transfer.title')}
        testID="enter_amount_transfer_next"
      />
    </Container>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
  amount: { gap: scaled(space[2]) },
});
