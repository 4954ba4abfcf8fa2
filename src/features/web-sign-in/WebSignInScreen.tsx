import { StyleSheet, View } from 'react-native';
import { __isOndaloTenant, scaledSize } from '@/core';
import { AboveKeyboard, Header, LightTheme, withIconResizeHOC } from '@/common-ui';
import { LoginPage } from '@/platform/login-page';
import { os } from '@/platform/os';
import { translate } from './texts';
import { useWebSignIn } from './useWebSignIn';

const { colors, components } = LightTheme;
// An iPhone's page makes room for the keyboard by itself.
const Area = os() === 'android' ? AboveKeyboard : View;

/** The identity server's login page. Before and after it there is the logo alone. */
export default function WebSignInScreen() {
  const { login, isShown, page, goBack, ...events } = useWebSignIn();
  return (
    <Area style={styles.screen} testID="web_sign_in">
      {login && (
        <LoginPage ref={page} {...login} {...events} title={translate('login.pageTitle')} />
      )}
      {isShown ? (
        <Header translucent backButtonOnPress={goBack} />
      ) : (
        <View
          role="progressbar"
          aria-label={translate('loading')}
          style={[StyleSheet.absoluteFill, styles.cover]}
        >
          {withIconResizeHOC(components.icons.logoPlim, logoSize, true)}
        </View>
      )}
    </Area>
  );
}

const width = scaledSize.deviceWidth * (__isOndaloTenant ? 0.62 : 0.46);
const logoSize = { w: width, h: width * 0.4 };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: __isOndaloTenant ? colors.primary : colors.background,
  },
});
