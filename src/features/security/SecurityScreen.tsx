import { NavigationService } from '@/core';
import { Container, Content, Header, LightTheme, Section } from '@/common-ui';
import { deleteAccount } from './deleteAccount';
import { sendPinLink } from './sendPinLink';
import { translate } from './texts';
import { useBiometricSwitch } from './useBiometricSwitch';

/** What guards the account, and the account's end. */
export default function SecurityScreen() {
  const biometrics = useBiometricSwitch();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('security.title') }}
    >
      <Content scrollEnabled>
        <Section.Container>
          {biometrics.isThere && (
            <Section.Item
              itemData={{
                mode: 'toggle',
                title: translate('security.biometrics'),
                subTitle: translate('security.biometricDescription'),
              }}
              toggleValue={biometrics.isOn}
              disabled={biometrics.isAsking}
              onPress={biometrics.toggle}
              testID="biometrics"
            />
          )}
          <Section.Item
            itemData={{ mode: 'link', title: translate('security.updateWalletPin') }}
            onPress={() => NavigationService.navigate('securityCurrentPinScreen')}
            testID="update-wallet-pin"
          />
          <Section.Item
            itemData={{ mode: 'link', title: translate('security.forgotWalletPin') }}
            onPress={sendPinLink}
            testID="forgot-wallet-pin"
          />
        </Section.Container>
        <Section.Container>
          <Section.Item
            itemData={{ mode: 'link', title: translate('security.changePassword') }}
            onPress={() => NavigationService.navigate('changePasswordScreen')}
            testID="change-password"
          />
          <Section.Item
            itemData={{ mode: 'link', title: translate('security.deleteAccount') }}
            titleStyle={danger}
            onPress={deleteAccount}
            testID="deactivate-or-delete-account"
          />
        </Section.Container>
      </Content>
    </Container>
  );
}

const danger = { color: LightTheme.colors.error };
