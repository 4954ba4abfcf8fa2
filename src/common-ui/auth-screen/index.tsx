import { type ReactNode, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { AppConfig, NavigationService, scaled, scaledSize } from '@/core';
import { ColorfulGround } from '../colorful-ground';
import { Container, Content, Header } from '../frame';
import { useStatusBar } from '../hooks/useStatusBar';
import { spokenAs } from '../helpers/spokenAs';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { type AuthGround, authGround, sayOnColor } from './look';

export { AuthFooter } from './AuthFooter';
export {
  authFoot,
  authGround,
  authLook,
  authTells,
  colorfulGround,
  groundWithMessages,
  isColorful,
  onAuthGround,
  refuseOnAuthGround,
  sayOnColor,
  sayUntilSignIn,
  whiteGround,
} from './look';

type AuthScreenProps = {
  title: string;
  /** Words, or a text of its own with something in bold. */
  description?: ReactNode;
  /** Shows the tenant's logo on its coloured ground, on a phone that has room for it. */
  hasLogo?: boolean;
  /** Whether the member can go back from here. */
  hasBackButton?: boolean;
  /** One screen back when left out. */
  onBack?: () => void;
  children?: ReactNode;
  /** The tenant's own when left out. */
  ground?: AuthGround;
  /** An `AuthFooter`: it stands above the keyboard. */
  footer?: ReactNode;
  testID: string;
  /** Of the header, where it has a name of its own. */
  headerID?: string;
  /** The same for the words under the title. */
  descriptionID?: string;
};

/** Above the keyboard of a lower phone, the logo would take the place of a field. */
const hasRoomForLogo = scaledSize.deviceHeight >= 700;

/** The frame of whatever leads to a sign-in: joining, a forgotten password, a forgotten e-mail. */
export function AuthScreen({
  title,
  description,
  hasLogo = false,
  hasBackButton = true,
  onBack = NavigationService.goBack,
  children,
  ground: { isOnColor, look } = authGround,
  footer,
  testID,
  headerID = testID,
  descriptionID = `${testID}_sub_title`,
}: AuthScreenProps) {
  useStatusBar(isOnColor ? 'light' : 'dark');
  // What was wrong here isn't on the next screen.
  useFocusEffect(useCallback(() => sayOnColor, []));
  return (
    <Container
      style={{ backgroundColor: look.page }}
      testID={headerID}
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: '',
        hasLinearBackgroundColor: false,
        style: { backgroundColor: look.page },
        showBackButton: hasBackButton,
        backButtonOnPress: onBack,
        isDark: isOnColor,
      }}
      CustomBackground={isOnColor ? ColorfulGround : undefined}
      hasSpaceGradient={false}
    >
      <Content scrollEnabled testID={`${testID}_content`} contentContainerStyle={styles.content}>
        {isOnColor && hasLogo && hasRoomForLogo && (
          <View {...spokenAs(AppConfig.APP_NAME ?? '')}>
            {withIconResizeHOC(components.icons.logo, { w: 177, h: 48 })}
          </View>
        )}
        <View style={styles.words}>
          <Text variants="h4" role="heading" color={look.text} testID={`${testID}_title`}>
            {title}
          </Text>
          {!!description && (
            <Text variants="bodyLarge" color={look.quiet} testID={descriptionID}>
              {description}
            </Text>
          )}
        </View>
        {children}
      </Content>
      {footer}
    </Container>
  );
}

const { components, space } = LightTheme;

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: scaled(space[6]),
    paddingHorizontal: scaled(space[6]),
    paddingBottom: scaled(space[6]),
  },
  words: { gap: scaled(space[2]) },
});
