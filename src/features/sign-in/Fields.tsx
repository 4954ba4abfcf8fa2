import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  configurableField,
  FormField,
  LightTheme,
  onAuthGround,
  PasswordCheckList,
  ShowPasswordButton,
  TextInputBase,
  typing,
  type useField,
} from '@/common-ui';
import type { Credentials, useSignIn } from './useSignIn';
import { translate } from './texts';

type Input = ReturnType<typeof useField<Credentials, keyof Credentials>>['input'];

/** What the member signs in with. */
export function Fields({ signIn }: { signIn: ReturnType<typeof useSignIn> }) {
  const { form, isLoading, secure } = signIn;
  const adapted = (input: Input) => ({
    ...onAuthGround({ ...input, ...(isLoading && { status: 'Disabled' as const }) }),
    onChangeText(text: string) {
      signIn.forgetMessage();
      input.onChangeText(text);
    },
    onSubmitEditing: isLoading ? undefined : input.onSubmitEditing,
  });
  return (
    <View pointerEvents={isLoading ? 'none' : 'auto'} style={styles.fields}>
      <FormField form={form} name="email">
        {({ input }) => (
          <TextInputBase
            {...typing.email}
            // An iPhone then offers the sign-ins that it has saved.
            autoComplete="username"
            {...adapted(input)}
            placeholder={translate('signIn.plhEmail')}
            testID="auth-sign-in-screen-email-input"
          />
        )}
      </FormField>
      <FormField form={form} name="password">
        {({ input }) => (
          <PasswordCheckList
            {...adapted(input)}
            placeholder={translate('signIn.plhPassword')}
            secure={secure}
            right={
              <ShowPasswordButton
                secure={secure}
                disabled={isLoading}
                color={configurableField.icon.color}
                onPress={signIn.toggleSecure}
                testID="auth-sign-in-screen-password-check-list-icon-button"
                iconTestID="auth-sign-in-screen_eye_icon"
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
