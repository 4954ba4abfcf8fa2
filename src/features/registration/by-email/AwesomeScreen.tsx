import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/core';
import {
  authFoot,
  AuthScreen,
  authLook,
  Button,
  Footer,
  LightTheme,
  withIconResizeHOC,
} from '@/common-ui';
import { translate } from '../texts';

/** Greets a new member, and leads on to where that member was heading. */
export default function AwesomeScreen() {
  return (
    <AuthScreen
      title={translate('registration.titleAwesome')}
      description={translate('registration.lbAwesomeInfo')}
      hasBackButton={false}
      testID="awesome_screen"
      footer={
        <Footer {...authFoot}>
          <Button
            type={authLook.main}
            text={translate('registration.titleGetStarted')}
            onPress={() => NavigationService.navigateToDestination()}
            testID="awesome_screen_button"
          />
        </Footer>
      }
    >
      <View style={styles.picture} testID="awesome_screen_image">
        {withIconResizeHOC(LightTheme.components.icons.awesome, { s: 240 })}
      </View>
    </AuthScreen>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
