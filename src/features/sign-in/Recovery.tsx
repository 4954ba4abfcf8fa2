import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { authLook, LightTheme, Text } from '@/common-ui';
import { Link } from './Link';
import type { useSignIn } from './useSignIn';
import { translate } from './texts';

/** "Forgot email or password?", where the two words lead on. */
export function Recovery({ signIn }: { signIn: ReturnType<typeof useSignIn> }) {
  const quiet = (text: string) => (
    <Text variants="body" color={authLook.quiet}>
      {text}
    </Text>
  );
  return (
    <View style={styles.recovery}>
      {quiet(`${translate('signIn.forgot')} `)}
      <Link
        text={translate('signIn.plhEmail').toLowerCase()}
        onPress={signIn.onPressForgotEmail}
        disabled={signIn.isLoading}
        testID="auth-sign-in-screen_forgot_email"
      />
      {quiet(` ${translate('signIn.or').toLowerCase()} `)}
      <Link
        text={translate('signIn.plhPassword').toLowerCase()}
        onPress={signIn.onPressForgotPassword}
        disabled={signIn.isLoading}
        testID="auth-sign-in-screen_forgot_password"
      />
      {quiet('?')}
    </View>
  );
}

const styles = StyleSheet.create({
  recovery: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginTop: scaled(LightTheme.space[5]),
  },
});
