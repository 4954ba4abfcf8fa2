import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled } from '@/core';
import {
  Button,
  Container,
  Footer,
  Header,
  LightTheme,
  Text,
  withIconResizeHOC,
} from '@/common-ui';
import { Biometrics } from '@/features/biometrics/offers';
import { translate } from '../texts';

function goHome() {
  Biometrics.requestEnableBiometricForLogin();
  NavigationService.navigate('HomeTab');
}

/** Everything is sent: when there will be an answer. */
export const UnderReview = ({ message }: { message: string }) => (
  <Container
    HeaderComponentContainer={Header}
    headerComponentProps={{ title: translate('kyc.title'), showBackButton: false }}
  >
    <View style={styles.middle}>
      {withIconResizeHOC(icons.documentReviewingCustom, { s: 160, color: colors.primary })}
      <Text variants="h4" role="heading" textAlignCenter>
        {translate('kyc.kycResult.congratulations')}
      </Text>
      <Text variants="bodyLarge" textAlignCenter>
        {message}
      </Text>
    </View>
    <Footer paddingTop="3" paddingBottom="3">
      <Button text={translate('kyc.kycResult.goHome')} onPress={goHome} testID="kyc_go_home" />
    </Footer>
  </Container>
);

const { colors, components, space } = LightTheme;
const { icons } = components;
const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(space[4]),
    paddingHorizontal: scaled(space[6]),
  },
});
