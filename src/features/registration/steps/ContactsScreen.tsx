import {
  AuthFooter,
  AuthScreen,
  authLook,
  FormField,
  onAuthGround,
  PhoneNumberInput,
  TextInputBase,
  typing,
} from '@/common-ui';
import { translate } from '../texts';
import { useContacts } from './useContacts';

/** The first step of joining: how to reach the new member. */
export default function ContactsScreen() {
  const { form, country } = useContacts();
  return (
    <AuthScreen
      title={translate('registration.signUp')}
      description={translate('registration.signUpDescription')}
      hasLogo
      testID="VerifyEmailPhoneScreen"
      footer={<AuthFooter form={form} text={translate('registration.signUp')} testID="btn-next" />}
    >
      <FormField form={form} name="email">
        {({ input }) => (
          <TextInputBase.WithLabel
            {...typing.email}
            {...onAuthGround(input)}
            onChangeText={(text) => input.onChangeText(text.toLowerCase())}
            autoFocus
            label={translate('email')}
            labelStyle={{ color: authLook.text }}
            placeholder={translate('registration.enterYourEmail')}
            labelID="VerifyEmailPhoneScreen_label"
            testID="text_input_username"
          />
        )}
      </FormField>
      <FormField form={form} name="phoneNumber">
        {({ input }) => (
          <PhoneNumberInput
            {...onAuthGround(input)}
            {...country}
            label={translate('phoneNumber')}
            labelColor={authLook.text}
            testID="registration_phone"
          />
        )}
      </FormField>
    </AuthScreen>
  );
}
