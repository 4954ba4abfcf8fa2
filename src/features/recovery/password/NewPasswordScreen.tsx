import { StyleSheet, View } from 'react-native';
import { AuthPasswordScreen } from '@/common-ui';
import { translate } from '../texts';
import { useNewPassword } from './useNewPassword';

/** The last step: the new password. */
export default function NewPasswordScreen() {
  const title = translate('forgotPassword.resetPassword.title');
  return (
    <View style={styles.screen} testID="reset-password-container">
      <AuthPasswordScreen
        form={useNewPassword()}
        title={title}
        description={translate('forgotPassword.resetPassword.content')}
        button={{ text: title, testID: 'btn-reset-password' }}
        testID="reset-password"
        headerID="reset-password-header"
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
