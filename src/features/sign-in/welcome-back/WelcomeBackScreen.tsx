import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  authFoot,
  AuthScreen,
  Footer,
  FormButton,
  FormField,
  LightTheme,
  PasswordCheckList,
  whiteGround,
  ShowPasswordButton,
  Text,
  Touchable,
  withIconResizeHOC,
} from '@/common-ui';
import { Biometrics } from '@/features/biometrics/offers';
import { Link } from '../Link';
import { translate } from '../texts';
import { useWelcomeBack } from './useWelcomeBack';

const { components, space } = LightTheme;
const { icons } = components;
const { look } = whiteGround;

/** Asks a member whose name is known for the password alone. */
export default function WelcomeBackScreen() {
  const { form, hasBiometrics, biometric, reset, useAnother } = useWelcomeBack();
  const [secure, setSecure] = useState(true);
  const icon = Biometrics.biometryType === 'FaceID' ? icons.faceID : icons.touchID;
  return (
    <AuthScreen
      title={translate('welcomeBack.title')}
      description={translate('welcomeBack.subTitle')}
      ground={whiteGround}
      testID="welcome_back"
      footer={
        <Footer {...authFoot} backgroundColor={look.footer}>
          <Link
            variants="bodyLargeBold"
            isUnderlined={false}
            color={look.link}
            text={translate('welcomeBack.loginWithAnotherAccount')}
            onPress={useAnother}
            style={styles.another}
            testID="button_login_with_another_account"
          />
          <View style={styles.row}>
            <View style={styles.button}>
              <FormButton
                form={form}
                type={look.main}
                text={translate('welcomeBack.loginBtn')}
                loadingText={translate('verifying')}
                testID="button_login"
              />
            </View>
            {hasBiometrics && (
              <Touchable
                aria-label={translate('signIn.signInWithBiometric')}
                disabled={biometric.isRunning}
                onPress={() => void biometric.start()}
                testID="button_login_biometric"
              >
                {withIconResizeHOC(icon, { s: 44, color: look.link })}
              </Touchable>
            )}
          </View>
        </Footer>
      }
    >
      <FormField form={form} name="password">
        {({ input }) => (
          <PasswordCheckList
            {...whiteGround.field(input)}
            autoFocus
            placeholder={translate('welcomeBack.passwordPlaceholder')}
            secure={secure}
            right={
              <ShowPasswordButton
                secure={secure}
                color={look.quiet}
                onPress={() => setSecure(!secure)}
                testID="welcome_back_eye"
              />
            }
            testID="text_input_password"
          />
        )}
      </FormField>
      <View style={styles.forgotten}>
        <Text variants="body" color={look.quiet}>
          {`${translate('welcomeBack.forgotPassword')} `}
        </Text>
        <Link
          text={translate('welcomeBack.reset')}
          color={look.link}
          onPress={reset}
          testID="button_reset_password"
          textID="text_reset_password"
        />
      </View>
    </AuthScreen>
  );
}

const styles = StyleSheet.create({
  another: { alignSelf: 'center', marginBottom: scaled(space[4]) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
  button: { flex: 1 },
  forgotten: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
