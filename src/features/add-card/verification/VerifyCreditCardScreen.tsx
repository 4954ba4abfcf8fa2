import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import {
  AmountInput,
  Button,
  Container,
  Content,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  Loading,
  Text,
  TryAgain,
  useFormState,
} from '@/common-ui';
import { translate } from '../texts';
import { useVerifyCreditCard } from './useVerifyCreditCard';

type Verification = ReturnType<typeof useVerifyCreditCard>;

const ChargedAmount = ({ form, triesLeft, isRefused }: Verification) => (
  <>
    <Text variants="body">{translate('verifyCard.lbRemind')}</Text>
    <Text variants="bodyBold">{translate('verifyCard.titleChargedAmount')}</Text>
    <FormField form={form} name="amount">
      {({ amountInput }) => (
        <AmountInput
          {...amountInput}
          // While another amount is typed, the member still sees how many tries there are.
          messageDescription={
            isRefused && !amountInput.messageError
              ? translate('verifyCard.errAmount', { number: triesLeft })
              : undefined
          }
          testID="verify_card"
        />
      )}
    </FormField>
  </>
);

/** Where the member tells what was charged to a card. */
export default function VerifyCreditCardScreen() {
  const verification = useVerifyCreditCard();
  const { form, isCharged, hasFailed, charge, triesLeft, skip } = verification;
  const isSending = useFormState(form, ({ isSubmitting }) => isSubmitting);
  const isEmpty = useFormState(form, ({ values }) => !Number(values.amount));
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('verifyCard.title') }}
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        {isCharged ? (
          <ChargedAmount {...verification} />
        ) : hasFailed ? (
          <>
            <Text variants="body">{translate('verifyCard.notCharged')}</Text>
            <TryAgain retry={charge} />
          </>
        ) : (
          <Loading />
        )}
        <Button
          type="linked"
          text={translate('verifyCard.btnSkip')}
          disabled={isSending}
          onPress={skip}
          testID="verify_card_skip"
        />
      </Content>
      <FormFooter
        form={form}
        text={translate('verifyCard.btnConfirm')}
        disabled={isEmpty || !triesLeft}
        testID="verify_card_confirm"
      />
    </Container>
  );
}

const styles = StyleSheet.create({ body: { gap: scaled(LightTheme.space[4]) } });
