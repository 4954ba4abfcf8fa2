import { useRoute } from '@react-navigation/native';
import { getInlineMessage } from '@/api';
import { NavigationService, translate as translateCommon, useRouteParams } from '@/core';
import {
  AuthPasswordScreen,
  authTells,
  isColorful,
  newPasswordProblem,
  useForm,
} from '@/common-ui';
import { flows } from '../by-email/flows';
import { newcomer } from '../newcomer';
import { translate } from '../texts';
import { backToContacts } from './ProofScreen';

const open = NavigationService.navigateWithoutAuthentication;

/** In a toast, the field's own words would be too long. */
const malformed = () => getInlineMessage('standard002', { fieldName: translate('password.name') });

/** What it says, and what comes before and after. By e-mail alone, the password is typed twice. */
function useStep() {
  const { type = 'REGISTRATION' } = useRouteParams<'setPasswordScreen'>();
  return useRoute().name === 'setPasswordScreen'
    ? {
        title: translate('password.setPassword'),
        placeholder: translate('password.plPassword'),
        button: translateCommon('next'),
        problemOf: newPasswordProblem,
        explanation: undefined,
        onBack: () => open(flows[type].email),
        goOn: () => open('confirmPasswordScreen', { type }),
      }
    : {
        title: translate('registration.titleSetYourPassword'),
        placeholder: translate('password.name'),
        button: translate('registration.buttonSetYourPassword'),
        problemOf(password: string) {
          const problem = newPasswordProblem(password);
          return problem && isColorful ? malformed() : problem;
        },
        explanation: isColorful
          ? [
              translate('registration.descriptionValidationYourPassword'),
              translate('registration.containAtLeast'),
            ]
          : undefined,
        onBack: backToContacts,
        goOn: () => open('setPinScreen'),
      };
}

/** The address is proved: the password comes next. It is sent with the last step. */
export default function PasswordScreen() {
  const { title, placeholder, button, problemOf, explanation, onBack, goOn } = useStep();
  const form = useForm({
    initial: { password: newcomer.get().password },
    validate: ({ password }) => ({ password: problemOf(password) }),
    ...authTells,
    onSubmit({ password }) {
      newcomer.tell({ password });
      goOn();
    },
  });
  return (
    <AuthPasswordScreen
      form={form}
      title={title}
      description={translate('registration.subTitleSetYourPassword')}
      onBack={onBack}
      placeholder={placeholder}
      explanation={explanation}
      button={{ text: button, testID: 'btn-set-password' }}
      testID="set_your_password"
    />
  );
}
