import { StyleSheet } from 'react-native';
import { NavigationService, scaled, useRouteParams } from '@/core';
import {
  AmountInput,
  Container,
  Content,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  Note,
  useForm,
  useFormState,
} from '@/common-ui';
import { endOf, PaymentTargetsFlow } from '@/domain/cards/PaymentTargetsFlow';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { amountProblem } from '@/domain/paying/amountProblem';
import { translate } from '../texts';

/** How much cash the member wants from a store. Its till gives whole amounts. */
export default function WithdrawAmountScreen() {
  const { card, lack } = useOwnCard(useRouteParams<'withdrawAmountInput'>().sourceCard);
  const form = useForm({
    initial: { amount: '' },
    validate: ({ amount }) => ({ amount: amountProblem(amount, card) }),
    onSubmit({ amount }) {
      if (card)
        NavigationService.navigate('withdrawInStore', { sourceCard: card, amountValue: amount });
    },
  });
  const isEmpty = useFormState(form, ({ values }) => !Number(values.amount));
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('payment.loadWithCard.title') }}
      testID="enter_amount"
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <PaymentTargetsFlow
          top={{ ...endOf(card, lack), testID: 'enter_amount_card' }}
          bottom={{ variant: 'store', testID: 'enter_amount_cash_at_store' }}
        />
        <FormField form={form} name="amount" isJudgedAtOnce>
          {({ amountInput }) => (
            <AmountInput {...amountInput} forceDecimalDigits={false} testID="enter_amount_input" />
          )}
        </FormField>
        <Note isWarning>{translate('payment.loadWithCard.warning')}</Note>
      </Content>
      <FormFooter
        form={form}
        text={translate('home.paymentShortCut.btnWithdraw')}
        waitsForValid
        disabled={isEmpty || !card}
        testID="enter_amount_button_withdraw"
      />
    </Container>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
});
