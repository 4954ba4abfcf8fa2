import { StyleSheet } from 'react-native';
import { AppService, NavigationService, scaled, useRouteParams } from '@/core';
import {
  AmountInput,
  Container,
  Content,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  Text,
  useForm,
} from '@/common-ui';
import { Party } from '@/domain/paying/Party';
import { translate } from '../texts';

const testID = 'fund_immediately_screen';

/** How much the member gives. */
export default function FundScreen() {
  const { project } = useRouteParams<'fundImmediatelyScreen'>();
  const fieldName = translate('quorra.fundImmediately.amount');
  const form = useForm({
    initial: { amount: '' },
    validate: ({ amount }) => ({
      amount: !(Number(amount) > 0) && translate('validationMessages.standard108', { fieldName }),
    }),
    onSubmit: ({ amount }) =>
      NavigationService.navigate('quorraConfirmationScreen', { project, amount: Number(amount) }),
  });
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('quorra.fundImmediately.title')} />}
      testID={`${testID}_container`}
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <Party image={project.logoUrl ?? ''} name={project.name} />
        <Text variants="bodyLargeBold">{fieldName}</Text>
        <FormField form={form} name="amount">
          {({ amountInput }) => (
            <AmountInput
              {...amountInput}
              placeholder="0"
              currency={project.currency || AppService.instance.currency}
              testID={`${testID}_amount_input`}
            />
          )}
        </FormField>
      </Content>
      <FormFooter
        form={form}
        text={translate('quorra.projectDetails.fund')}
        testID={`${testID}_fundBtn`}
      />
    </Container>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
});
