import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { authSelectors, NavigationService, scaled, store, translate, useRouteParams } from '@/core';
import { Content, FormFooter, LightTheme, useForm } from '@/common-ui';
import { BuyerInput } from './BuyerInput';
import {
  getUserInformationBuyTicketInput,
  setUserInformationBuyTicketInput,
} from './buyTicketSlice';
import {
  type Answers,
  type BuyerField,
  knownAnswers,
  nameOf,
  problemOf,
  visitorOf,
} from './fields';

/** Asks for what the server wants to know. Fields that it adds meanwhile join those that are filled. */
export function BuyerForm({ fields }: { fields: readonly BuyerField[] }) {
  const { order } = useRouteParams<'userInformationBuyTicketScreen'>();
  const account = useSelector(authSelectors.getAccountInformation);
  const answeredBefore = useSelector(getUserInformationBuyTicketInput);
  const form = useForm<Answers>({
    initial: { ...knownAnswers(fields, account), ...answeredBefore },
    validate: (answers) =>
      Object.fromEntries(fields.map((field) => [nameOf(field), problemOf(field, answers)])),
    onSubmit(answers) {
      store.dispatch(setUserInformationBuyTicketInput({ answers }));
      const visitor = visitorOf(fields, answers);
      NavigationService.navigate('ticketConfirmationScreen', { order: { ...order, visitor } });
    },
  });
  return (
    <>
      <Content scrollEnabled contentContainerStyle={styles.fields}>
        {fields.map((field) => (
          <BuyerInput key={nameOf(field)} form={form} field={field} />
        ))}
      </Content>
      <FormFooter
        form={form}
        text={translate('next')}
        testID="user_information_buy_product_user_information_confirm"
      />
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: scaled(LightTheme.space[4]) } });
