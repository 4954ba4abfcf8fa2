import { StyleSheet, View } from 'react-native';
import { AuthPasswordScreen } from '@/common-ui';
import { translate } from '../texts';
import { useNewPassword } from './useNewPassword';
import { useWay } from './ways';

/** The last step: the new password. */
export default function NewPasswordScreen() {
  const { ground, hasLogo, onBack, button } = useWay();
  return (
    <View style={styles.screen} testID="reset-password-container">
      <AuthPasswordScreen
        form={useNewPassword()}
        ground={ground}
        hasLogo={hasLogo}
        onBack={onBack}
        title={translate('forgotPassword.resetPassword.title')}
        description={translate('forgotPassword.resetPassword.content')}
        button={{ text: translate(button), testID: 'btn-reset-password' }}
        testID="reset-password"
        headerID="reset-password-header"
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
