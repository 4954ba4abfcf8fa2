import { StyleSheet, View } from 'react-native';
import {
  AuthFooter,
  AuthScreen,
  FormField,
  isColorful,
  NewPasswordInput,
  onAuthGround,
} from '@/common-ui';
import { translate } from '../texts';
import { useNewPassword } from './useNewPassword';

/** The last step: the new password. */
export default function NewPasswordScreen() {
  const form = useNewPassword();
  return (
    <View style={styles.screen} testID="reset-password-container">
      <AuthScreen
        title={translate('forgotPassword.resetPassword.title')}
        description={translate('forgotPassword.resetPassword.content')}
        testID="reset-password"
        headerID="reset-password-header"
        // All that it has to be stands above a small phone's keyboard.
        hasLogo={false}
        footer={
          <AuthFooter
            form={form}
            text={translate('forgotPassword.resetPassword.title')}
            testID="btn-reset-password"
          />
        }
      >
        <FormField form={form} name="password">
          {({ input }) => (
            <NewPasswordInput
              {...onAuthGround(input)}
              autoFocus
              isOnColor={isColorful}
              testID="reset-password_text_input_password"
              testIDs={{ eye: 'reset-password_password_check_list_icon_button' }}
            />
          )}
        </FormField>
      </AuthScreen>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
