import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled } from '@/core';
import {
  Container,
  Content,
  type Form,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  Note,
  Text,
  TextInputBase,
} from '@/common-ui';
import { translate } from '../texts';
import { BillingAddress } from './BillingAddress';
import { CardNumberField } from './CardNumberField';
import { shownExpiry, type CreditCard } from './creditCard';
import { GroupedField } from './GroupedField';
import { useCreditCardInformation } from './useCreditCardInformation';

const Title = ({ text }: { text: string }) => (
  <Text variants="h5" role="heading">
    {text}
  </Text>
);

function CardFields({ form }: { form: Form<CreditCard> }) {
  return (
    <>
      <FormField form={form} name="cardNum">
        {({ input }) => (
          <CardNumberField
            {...input}
            label={translate('cardInformation.titleCardNumber')}
            placeholder={translate('cardInformation.plCardNumber')}
            testID="credit_card_number"
          />
        )}
      </FormField>
      <View style={styles.row}>
        <View style={styles.half}>
          <FormField form={form} name="cardExpiry">
            {({ input }) => (
              <GroupedField
                keyboardType="number-pad"
                autoComplete="cc-exp"
                {...input}
                group={shownExpiry}
                foreign={/[^\d/]/g}
                label={translate('cardInformation.titleExpirationDate')}
                placeholder={translate('cardInformation.plExpirationDate')}
                testID="credit_card_expiry"
              />
            )}
          </FormField>
        </View>
        <View style={styles.half}>
          <FormField form={form} name="cvv">
            {({ input, set }) => (
              <TextInputBase.WithLabel
                keyboardType="number-pad"
                autoComplete="cc-csc"
                maxLength={4}
                {...input}
                onChangeText={(text) => set(text.replace(/\D/g, ''))}
                label={translate('cardInformation.titleSecurityCode')}
                placeholder={translate('cardInformation.plSecurityCode')}
                testID="credit_card_cvv"
              />
            )}
          </FormField>
        </View>
      </View>
      <FormField form={form} name="cardName">
        {({ input }) => (
          <TextInputBase.WithLabel
            autoCapitalize="words"
            autoComplete="cc-name"
            {...input}
            label={translate('cardInformation.titleNameOnCard')}
            placeholder={translate('cardInformation.plNameOnCard')}
            testID="credit_card_name"
          />
        )}
      </FormField>
    </>
  );
}

export default function CreditCardInformationScreen() {
  const card = useCreditCardInformation();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: translate('cardInformation.title'),
        backButtonOnPress: () => NavigationService.navigate('WalletTab'),
      }}
    >
      <Content scrollEnabled contentContainerStyle={styles.fields}>
        <Note>{translate('cardInformation.lbRemind')}</Note>
        <Title text={translate('cardInformation.lbCardInfo')} />
        <CardFields form={card.form} />
        <Title text={translate('cardInformation.lbBillingAddress')} />
        <BillingAddress {...card} />
      </Content>
      <FormFooter form={card.form} text={translate('submit')} testID="credit_card_submit" />
    </Container>
  );
}

const { space } = LightTheme;
const styles = StyleSheet.create({
  fields: { gap: scaled(space[4]) },
  row: { flexDirection: 'row', gap: scaled(space[3]) },
  half: { flex: 1 },
});
