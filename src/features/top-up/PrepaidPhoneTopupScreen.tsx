import { StyleSheet, View } from 'react-native';
import { AppConfig, scaled } from '@/core';
import {
  AmountInput,
  Container,
  Content,
  Flag,
  Footer,
  FormButton,
  FormField,
  Header,
  LightTheme,
  SchemaSkeleton,
  SelectionChip,
  Text,
  TextInputBase,
  ToCome,
  typing,
} from '@/common-ui';
import { Providers, ServiceProvidersSkeleton } from './Providers';
import { translate } from './texts';
import { callingCode, isPlan, nationalNumber, priceOf, titleOf } from './topUp';
import { usePrepaidPhoneTopup } from './usePrepaidPhoneTopup';

const testID = 'prepaid_phone_topup_screen';

const country = (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaled(LightTheme.space[2]) }}>
    <Flag country={{ alpha2Code: AppConfig.DEFAULT_ALPHA2CODE }} size={scaled(24)} />
    <Text variants="bodyLarge">{callingCode}</Text>
  </View>
);

type Choice = { text: string; isChosen: boolean; onPress: () => void };

const Choices = ({ choices, name }: { choices: Choice[]; name: string }) => (
  <View style={styles.choices}>
    {choices.map(({ text, isChosen, onPress }) => (
      <SelectionChip
        key={text}
        text={text}
        focused={isChosen}
        onPress={onPress}
        testID={`${testID}-${name}`}
      />
    ))}
  </View>
);

/** Whose phone gets what: the first step of a top-up and of a plan. */
export default function PrepaidPhoneTopupScreen() {
  const topUp = usePrepaidPhoneTopup();
  const { kind, form, providers } = topUp;
  return (
    <Container
      HeaderComponentContainer={<Header title={titleOf(kind)} />}
      style={styles.screen}
      testID={`${testID}-container`}
    >
      <Content scrollEnabled contentContainerStyle={styles.body} testID={`${testID}-content`}>
        {!providers.firstLoaded ? (
          <ToCome retry={providers.isWaiting ? undefined : providers.reload}>
            <ServiceProvidersSkeleton testID={`${testID}-service_provider_skeleton`} />
          </ToCome>
        ) : (
          <Providers
            providers={providers.items}
            chosen={topUp.provider}
            onChoose={topUp.chooseProvider}
            testID={`${testID}-service_provider`}
          />
        )}
        {topUp.isWaiting ? (
          <View testID={`${testID}-amount_input_skeleton`}>
            <SchemaSkeleton items={suggestions} />
          </View>
        ) : (
          <>
            <View style={styles.block} testID={`${testID}-phone_number_view`}>
              <FormField form={form} name="phone">
                {({ input, set }) => (
                  <>
                    <TextInputBase.WithLabel
                      {...input}
                      {...typing.digits}
                      keyboardType="phone-pad"
                      autoComplete="tel"
                      label={translate('phoneTopUp.prepaid.phoneNumber')}
                      placeholder={translate('phoneTopUp.prepaid.enterPhoneNumber')}
                      // The calling code stands in front already.
                      onBlur={() => {
                        set(nationalNumber(input.value));
                        input.onBlur();
                      }}
                      InputLeftElement={country}
                      messageIDOf={(kind) => `${testID}-phone_${kind}_message`}
                      testID={`${testID}-phone_input`}
                    />
                    <Choices
                      name="sugguest_phone_number"
                      choices={topUp.phones.map((phone) => ({
                        text: phone.text,
                        isChosen: nationalNumber(input.value) === phone.number,
                        onPress: () => topUp.choosePhone(phone),
                      }))}
                    />
                  </>
                )}
              </FormField>
            </View>
            {!isPlan(kind) && (
              <View style={styles.block} testID={`${testID}-amount_view`}>
                <Text variants="bodyLargeBold">{translate('phoneTopUp.prepaid.amount')}</Text>
                <FormField form={form} name="amount">
                  {({ amountInput, set }) => (
                    <>
                      <AmountInput
                        {...amountInput}
                        autoFocus={false}
                        testID={`${testID}-amount_input`}
                      />
                      <Choices
                        name="suggest_amount"
                        choices={topUp.amounts.map((amount) => ({
                          text: priceOf(amount),
                          isChosen: Number(amountInput.value) === amount,
                          onPress: () => set(Number(amount).toFixed(2)),
                        }))}
                      />
                    </>
                  )}
                </FormField>
              </View>
            )}
          </>
        )}
      </Content>
      <Footer paddingTop="3" paddingBottom="3" testID={`${testID}-footer`}>
        <FormButton
          form={form}
          text={translate('next')}
          disabled={topUp.isWaiting || providers.isWaiting}
          testID={`${testID}-submit`}
        />
      </Footer>
    </Container>
  );
}

const { colors, sizes, space } = LightTheme;

/** A label, a field and the choices below it. */
const suggestions = [
  { width: 120, height: 18 },
  { height: 48, marginTop: 12 },
  { width: 220, height: 28, borderRadius: 14, marginTop: 12 },
];

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background },
  body: { gap: scaled(space[6]), padding: scaled(sizes.horizontalPadding) },
  block: { gap: scaled(space[3]) },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(space[2]) },
});
