import { useEffect } from 'react';
import { useNavigation, useRoute } from '@react-navigation/native';
import { showError } from '@/api';
import {
  NavigationService,
  type RouteKey,
  translate as translateCommon,
  useRouteParams,
} from '@/core';
import {
  AuthFooter,
  AuthScreen,
  authLook,
  authTells,
  FormField,
  onAuthGround,
  refuseOnAuthGround,
  TextInputBase,
  typing,
  useForm,
  useSwipeBack,
} from '@/common-ui';
import { Consent } from '@/domain/legal/Consent';
import { emailProblem } from '@/domain/one-time-codes/contactProblems';
import { checkExistEmailAndPhoneCase } from '@/features/sign-in/offers';
import { useForgottenNewcomer } from '../newcomer';
import { translate } from '../texts';
import { emailProof } from './emailProof';
import { flows } from './flows';

function backTo(previousScreen: RouteKey) {
  emailProof.forget();
  NavigationService.navigateWithoutAuthentication(previousScreen);
}

/** The back button does the same as the header's. */
function LeadsBack({ to }: { to: RouteKey }) {
  useSwipeBack(() => {
    backTo(to);
    return true;
  });
  return null;
}

/** Where a registration, or a reset, by e-mail alone begins: with the address. */
export default function EmailScreen() {
  const flow = flows[useRoute().name === 'usernameScreen' ? 'RESET_PASSWORD' : 'REGISTRATION'];
  const navigation = useNavigation();
  const { previousScreen } = useRouteParams<'getStartedScreen'>();
  useForgottenNewcomer();
  useEffect(() => emailProof.forget, []);
  const form = useForm({
    initial: { email: emailProof.get().email },
    validate: ({ email }) => ({ email: emailProblem(email, 'standard002') }),
    ...authTells,
    async onSubmit(typed) {
      const email = typed.email.trim();
      const outcome = await checkExistEmailAndPhoneCase({ email, phone: '' });
      if (!navigation.isFocused()) return;
      const found = outcome.kind === 'accepted' ? outcome.result?.email : undefined;
      if (outcome.kind !== 'accepted') return showError(outcome);
      if (found !== '0' && found !== '1')
        return showError({ kind: 'refused', failure: new Error('Nobody knows this address') });
      const problem = flow.goOn(email, found === '1');
      if (problem) refuseOnAuthGround(form, 'email', problem);
    },
  });
  return (
    <AuthScreen
      title={translate(flow.title)}
      description={translate('getStarted.subTitle')}
      onBack={previousScreen && (() => backTo(previousScreen))}
      testID="get_started"
      descriptionID="text_get_started"
      footer={
        <AuthFooter
          form={form}
          text={translateCommon('next')}
          loadingText={'busy' in flow ? translateCommon(flow.busy) : undefined}
          testID="button_next_get_started"
        />
      }
    >
      <FormField form={form} name="email">
        {({ input }) => (
          <TextInputBase.WithLabel
            {...typing.email}
            {...onAuthGround(input)}
            autoFocus
            label={translate('email')}
            labelStyle={{ color: authLook.text }}
            placeholder={translate('getStarted.plEmail')}
            testID="text_input_username"
          />
        )}
      </FormField>
      {previousScreen && <LeadsBack to={previousScreen} />}
      <Consent agreement={translate('getStarted.remind')} isTitledAsLink />
    </AuthScreen>
  );
}
