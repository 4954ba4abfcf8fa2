import { useEffect, useState } from 'react';
import { toMoneyString } from '@/core';
import { DateTimePicker } from '../../date-time';
import { Drawer } from '../../drawers';
import { Box } from '../../box';
import { Container, Content, Footer, Header } from '../../frame';
import { AmountInput } from '../amount-input';
import { MemoInput } from '../memo-input';
import { PhoneNumberInput } from '../phone-input';
import { TextInputBase, typing } from '../text-input-base';
import { FormButton, FormField, useForm } from '.';

export default { title: 'Inputs/FormScreens', isScreen: true };

const wait = () => new Promise((resolve) => setTimeout(resolve, 1000));

/** A balance that is known only after a while. */
function useBalance() {
  const [balance, setBalance] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setBalance(250), 2000);
    return () => clearTimeout(timer);
  }, []);
  return balance;
}

export function Amount() {
  const balance = useBalance();
  const form = useForm({
    initial: { amount: '', memo: '' },
    validate: ({ amount }) => ({
      amount: !Number(amount)
        ? 'Amount must be greater than 0.'
        : balance !== undefined && Number(amount) > balance && 'Insufficient fund to proceed.',
    }),
    onSubmit: wait,
  });
  const hint = balance === undefined ? 'Balance: …' : `Balance: $ ${toMoneyString(balance)}`;
  return (
    <Container HeaderComponentContainer={Header} headerComponentProps={{ title: 'Enter Amount' }}>
      <Content contentContainerStyle={{ gap: 16 }}>
        <FormField form={form} name="amount" isJudgedAtOnce>
          {({ amountInput, set }) => (
            <AmountInput
              {...amountInput}
              messageDescription={hint}
              rightlabel="Max"
              onRightLabelPress={() => set(String(balance ?? ''))}
              testID="amount"
            />
          )}
        </FormField>
        <FormField form={form} name="memo">
          {({ input }) => <MemoInput {...input} label="Memo" testID="memo" />}
        </FormField>
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <FormButton form={form} text="Next" waitsForValid />
      </Footer>
    </Container>
  );
}

const islands = ['Abaco', 'Andros', 'Eleuthera', 'Exuma', 'Grand Bahama', 'New Providence'];
const required = (field: string) => `${field} is required.`;

export function Address() {
  const [isPicking, setPicking] = useState(false);
  const form = useForm({
    initial: {
      firstName: '',
      lastName: '',
      birthday: undefined as Date | undefined,
      email: '',
      phone: '',
      street: '',
      city: '',
      island: '',
      zip: '',
      note: '',
    },
    validate: (values) => ({
      firstName: !values.firstName && required('First Name'),
      lastName: !values.lastName && required('Last Name'),
      birthday: !values.birthday && required('Date of Birth'),
      email: !values.email && required('Email'),
      phone: !values.phone && required('Phone Number'),
      street: !values.street && required('Street'),
      city: !values.city && required('City'),
      island: !values.island && required('Island'),
    }),
    onSubmit: async () => {
      await wait();
      form.refuse('email', 'This email belongs to another account.');
    },
  });
  const text = (name: 'firstName' | 'lastName' | 'street' | 'city' | 'zip', label: string) => (
    <FormField form={form} name={name}>
      {({ input }) => <TextInputBase.WithLabel {...input} label={label} testID={name} />}
    </FormField>
  );
  return (
    <Container HeaderComponentContainer={Header} headerComponentProps={{ title: 'Address' }}>
      <Content scrollEnabled>
        <Box gap={16}>
          {text('firstName', 'First Name')}
          {text('lastName', 'Last Name')}
          <FormField form={form} name="birthday">
            {({ input }) => <DateTimePicker {...input} label="Date of Birth" testID="birthday" />}
          </FormField>
          <FormField form={form} name="email">
            {({ input }) => (
              <TextInputBase.WithLabel {...typing.email} {...input} label="Email" testID="email" />
            )}
          </FormField>
          <FormField form={form} name="phone">
            {({ input }) => <PhoneNumberInput {...input} label="Phone Number" />}
          </FormField>
          {text('street', 'Street')}
          {text('city', 'City')}
          <FormField form={form} name="island">
            {({ input, set }) => (
              <>
                <TextInputBase.Dropdown
                  {...input}
                  label="Island"
                  placeholder="Select your island"
                  onPressCallback={() => setPicking(true)}
                  testID="island"
                />
                <Drawer.SingleSelect
                  title="Island"
                  visible={isPicking}
                  onDismiss={() => setPicking(false)}
                  data={islands.map((title) => ({ title }))}
                  onSelect={({ title }) => set(title)}
                />
              </>
            )}
          </FormField>
          {text('zip', 'Zip Code')}
          <FormField form={form} name="note">
            {({ input }) => <MemoInput {...input} label="For the courier" testID="note" />}
          </FormField>
        </Box>
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <FormButton form={form} text="Save" />
      </Footer>
    </Container>
  );
}
