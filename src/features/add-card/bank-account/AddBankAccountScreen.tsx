import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { scaled, StandardValidationRules } from '@/core';
import {
  Container,
  Content,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  TextInputBase,
  typing,
} from '@/common-ui';
import { translate, type TextKey } from '../texts';
import { withoutGroups, type BankAccount } from './bankAccount';
import { useAddBankAccount } from './useAddBankAccount';

const { maxLength } = StandardValidationRules.text;
const code = { autoCapitalize: 'characters', autoComplete: 'off' } as const;

type Field = ComponentProps<typeof TextInputBase.WithLabel> & {
  name: keyof BankAccount;
  texts: [label: TextKey, placeholder: TextKey, hint?: TextKey];
};

const fields: Field[] = [
  { name: 'bankName', texts: ['addBankAccount.bankName', 'addBankAccount.plBankName'], maxLength },
  {
    name: 'cardNumber',
    texts: ['addBankAccount.bankAccountNumber', 'addBankAccount.plBankAccountNumber'],
    ...code,
  },
  {
    name: 'cardHolderName',
    texts: ['addBankAccount.accountHolderName', 'addBankAccount.plAccountHolderName'],
    autoCapitalize: 'words',
    autoComplete: 'name',
    maxLength,
  },
  {
    name: 'routingNumber',
    texts: [
      'addBankAccount.routingNumber',
      'addBankAccount.plRoutingNumber',
      'addBankAccount.onlyForUS',
    ],
    ...typing.digits,
  },
  {
    name: 'swiftCode',
    texts: [
      'addBankAccount.swiftCode',
      'addBankAccount.plSwiftCode',
      'addBankAccount.onlyForNonUS',
    ],
    ...code,
  },
  {
    name: 'iban',
    texts: ['addBankAccount.iban', 'addBankAccount.plIban', 'addBankAccount.onlyForNonUS'],
    ...code,
  },
  {
    name: 'address',
    texts: ['addBankAccount.address', 'addBankAccount.plAddress'],
    ...typing.address,
    multiline: true,
    style: { height: 84, paddingVertical: 10 },
  },
];

export default function AddBankAccountScreen() {
  const { form, refusal, forgetRefusal } = useAddBankAccount();

  const drawn = ({ name, texts: [label, placeholder, hint], ...own }: Field) => (
    <FormField key={name} form={form} name={name}>
      {({ input, set }) => {
        const refused = name === 'cardNumber' && !input.messageError && refusal;
        return (
          <TextInputBase.WithLabel
            {...own}
            {...input}
            value={input.value ?? ''}
            {...(refused && { status: 'Error', messageError: refused })}
            onChangeText={(text) => {
              if (name === 'cardNumber') forgetRefusal();
              set(hint ? withoutGroups(text) : text);
            }}
            label={translate(label)}
            placeholder={translate(placeholder)}
            messageDescription={translate(hint)}
            isShowOptional={!!hint}
            testID={`add_bank_account_${name}`}
          />
        );
      }}
    </FormField>
  );
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('addBankAccount.title') }}
    >
      <Content scrollEnabled contentContainerStyle={styles.fields}>
        {fields.map(drawn)}
      </Content>
      <FormFooter
        form={form}
        text={translate('addBankAccount.title')}
        testID="add_bank_account_submit"
      />
    </Container>
  );
}

const styles = StyleSheet.create({ fields: { gap: scaled(LightTheme.space[4]) } });
