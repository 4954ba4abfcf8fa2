import { StyleSheet } from 'react-native';
import {
  FormField,
  HStack,
  PhoneNumberInput,
  SelectionChip,
  Text,
  TextInputBase,
  typing,
} from '@/common-ui';
import { StepFrame } from '../flow/StepFrame';
import { useTestIDs } from '../flow/testIDs';
import { translate } from '../texts';
import { contacts, useCustomerCheck } from './useCustomerCheck';

/** Only the customer sees the bill: by the e-mail address or the phone number that the biller knows. */
export default function PowerCustomerScreen() {
  const { selectedMerchant, form, contact, chooseContact, isOver } = useCustomerCheck();
  const idOf = useTestIDs();
  return (
    <StepFrame
      title={translate('payBillCourt.check.title')}
      biller={selectedMerchant}
      form={form}
      isLocked={isOver}
    >
      <Text variants="bodyLargeBold">{translate('bplBill.checkBill.accountNumber')}</Text>
      <HStack spacing="3">
        {contacts.map((one) => (
          <SelectionChip
            key={one}
            text={translate(`bplBill.checkBill.${one}`)}
            focused={one === contact}
            onPress={() => chooseContact(one)}
            style={styles.chip}
            testID={idOf(`${one}_chip`)}
          />
        ))}
      </HStack>
      {contact === 'email' ? (
        <FormField form={form} name="email">
          {({ input, set }) => (
            <TextInputBase
              {...typing.email}
              {...input}
              onChangeText={(typed) => set(typed.trim())}
              placeholder={translate('bplBill.checkBill.enterEmail')}
              testID={idOf('email')}
            />
          )}
        </FormField>
      ) : (
        <FormField form={form} name="phoneNumber">
          {({ input }) => (
            <PhoneNumberInput
              {...input}
              defaultCode="bs"
              onChangeFormattedText={(number) => form.set('internationalNumber', number)}
              placeholder={translate('bplBill.checkBill.enterPhoneNumber')}
              testID={idOf('phoneNumber')}
            />
          )}
        </FormField>
      )}
    </StepFrame>
  );
}

const styles = StyleSheet.create({ chip: { flex: 1 } });
