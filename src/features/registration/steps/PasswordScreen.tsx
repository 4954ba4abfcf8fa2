import { useRoute } from '@react-navigation/native';
import { NavigationService, useRouteParams } from '@/core';
import { AuthPasswordScreen, authTells, newPasswordProblem, useForm } from '@/common-ui';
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
    <AuthPasswordScreen
      form={form}
      title={translate('registration.titleSetYourPassword')}
      description={translate('registration.subTitleSetYourPassword')}
      onBack={onBack}
      button={{ text: translate('registration.buttonSetYourPassword'), testID: 'btn-set-password' }}
      testID="set_your_password"
    />
  );
}
