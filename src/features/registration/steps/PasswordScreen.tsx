import { useRoute } from '@react-navigation/native';
import { NavigationService, useRouteParams } from '@/core';
import {
  AuthFooter,
  AuthScreen,
  authTells,
  FormField,
  isColorful,
  NewPasswordInput,
  newPasswordProblem,
  onAuthGround,
  useForm,
} from '@/common-ui';
import { flows } from '../by-email/flows';
import { newcomer } from '../newcomer';
import { translate } from '../texts';
import { backToContacts } from './ProofScreen';

const open = NavigationService.navigateWithoutAuthentication;

/** What comes before and after. Who has proved an e-mail address alone types the password twice. */
function useNeighbours() {
  const { type = 'REGISTRATION' } = useRouteParams<'setPasswordScreen'>();
  return useRoute().name === 'setPasswordScreen'
    ? {
        onBack: () => open(flows[type].email),
        goOn: () => open('confirmPasswordScreen', { type }),
      }
    : { onBack: backToContacts, goOn: () => open('setPinScreen') };
}

/** The address is proved: the password comes next. It is sent with the last step. */
export default function PasswordScreen() {
  const { onBack, goOn } = useNeighbours();
  const form = useForm({
    initial: { password: newcomer.get().password },
    validate: ({ password }) => ({ password: newPasswordProblem(password) }),
    ...authTells,
    onSubmit({ password }) {
      newcomer.tell({ password });
      goOn();
    },
  });
  return (
    <AuthScreen
      title={translate('registration.titleSetYourPassword')}
      description={translate('registration.subTitleSetYourPassword')}
      onBack={onBack}
      testID="set_your_password"
      // All that it has to be stands above a small phone's keyboard.
      hasLogo={false}
      footer={
        <AuthFooter
          form={form}
          text={translate('registration.buttonSetYourPassword')}
          testID="btn-set-password"
        />
      }
    >
      <FormField form={form} name="password">
        {({ input }) => (
          <NewPasswordInput
            {...onAuthGround(input)}
            autoFocus
            isOnColor={isColorful}
            testID="set_your_password_text_input_password"
            testIDs={{ eye: 'set_your_password_password_check_list_icon_button' }}
          />
        )}
      </FormField>
    </AuthScreen>
  );
}
