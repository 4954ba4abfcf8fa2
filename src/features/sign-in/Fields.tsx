import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { configurableField, LightTheme } from '@/common-ui';
import { FormField } from '@/common-ui/inputs/form';
import { PasswordCheckList, ShowPasswordButton } from '@/common-ui/inputs/password-check-list';
import { TextInputBase, typing } from '@/common-ui/inputs/text-input-base';
import { isColorful } from './look';
import type { useSignIn } from './useSignIn';
import { translate } from './texts';

/** What the member signs in with. */
export function Fields({ signIn }: { signIn: ReturnType<typeof useSignIn> }) {
  const { form, isLoading, secure } = signIn;
  // On the coloured ground a field keeps its look, and what is wrong is said in toasts.
  const fixed = isColorful && { status: 'Normal' as const, messageError: undefined };
  const typed = (input: { onChangeText: (text: string) => void }) => (text: string) => {
    signIn.forgetMessage();
    input.onChangeText(text);
  };
  return (
    <View pointerEvents={isLoading ? 'none' : 'auto'} style={styles.fields}>
      <FormField form={form} name="email">
        {({ input }) => (
          <TextInputBase
            {...typing.email}
            {...input}
            status={isLoading ? 'Disabled' : input.status}
            {...fixed}
            themeConfigs={configurableField}
            placeholder={translate('signIn.plhEmail')}
            onChangeText={typed(input)}
            testID="auth-sign-in-screen-email-input"
          />
        )}
      </FormField>
      <FormField form={form} name="password">
        {({ input }) => (
          <PasswordCheckList
            {...input}
            status={isLoading ? 'Disabled' : input.status}
            {...fixed}
            themeConfigs={configurableField}
            placeholder={translate('signIn.plhPassword')}
            secure={secure}
            onChangeText={typed(input)}
            onSubmitEditing={() => void signIn.submit()}
            right={
              <ShowPasswordButton
                secure={secure}
                disabled={isLoading}
                color={configurableField.icon.color}
                onPress={signIn.toggleSecure}
                testID="auth-sign-in-screen-password-check-list-icon-button"
              />
            }
            testID="auth-sign-in-screen-password-check-list"
          />
        )}
      </FormField>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: scaled(LightTheme.space[4]) },
});
