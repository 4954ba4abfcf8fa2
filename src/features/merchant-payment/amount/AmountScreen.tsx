import { StyleSheet } from 'react-native';
import { NavigationService, scaled } from '@/core';
import {
  AmountInput,
  Container,
  Content,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  useFormState,
} from '@/common-ui';
import { SelectPaymentMethodWidget } from '@/domain/cards/SelectPaymentMethodWidget';
import { translate } from '../texts';
import { StoreBlock } from './StoreBlock';
import { useAmount, type AmountEntry } from './useAmount';

type AmountScreenProps = AmountEntry & { title: string; hasPicker?: boolean; testID?: string };

/** How much a merchant gets. What leads here differs in whom it names and in where the card is chosen. */
export function AmountScreen({ title, hasPicker, testID, ...entry }: AmountScreenProps) {
  const { form, cards, card, chooseCard } = useAmount(entry);
  const isAsking = useFormState(form, ({ isSubmitting }) => isSubmitting);
  const isEmpty = useFormState(form, ({ values }) => !Number(values.amount));
  return (
    <Container
      HeaderComponentContainer={
        <Header title={title} backButtonOnPress={() => isAsking || NavigationService.goBack()} />
      }
      testID={testID}
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <StoreBlock store={entry.target?.storeInfo} />
        <FormField form={form} name="amount" isJudgedAtOnce>
          {({ amountInput }) => <AmountInput {...amountInput} testID="enter_amount_screen" />}
        </FormField>
        {hasPicker && (
          <SelectPaymentMethodWidget
            cardList={cards}
            itemSelected={card}
            onSelected={chooseCard}
            touchable={!isAsking}
            isShowSeparator={false}
            testID="enter_amount_screen_card_list"
          />
        )}
      </Content>
      <FormFooter
        form={form}
        text={translate('next')}
        waitsForValid
        disabled={isEmpty || !card || !entry.target}
        testID="footer_next"
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { gap: scaled(LightTheme.space[4]), padding: scaled(LightTheme.sizes.horizontalPadding) },
});
