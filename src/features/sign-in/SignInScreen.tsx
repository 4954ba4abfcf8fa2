import { StyleSheet, View } from 'react-native';
import { AppConfig, NavigationService, scaled } from '@/core';
import {
  authLook,
  Box,
  Button,
  ColorfulGround,
  Container,
  Content,
  Header,
  Image,
  isColorful,
  LightTheme,
  Text,
  useFootInset,
  useStatusBar,
  withIconResizeHOC,
} from '@/common-ui';
import { Fields } from './Fields';
import { Link } from './Link';
import { Recovery } from './Recovery';
import { useSignIn } from './useSignIn';
import { translate } from './texts';

const { colors, components, iconSizes, space } = LightTheme;
const { icons } = components;
type SignIn = ReturnType<typeof useSignIn>;

function WithBiometrics({ signIn }: { signIn: SignIn }) {
  return (
    <Box spacing="3">
      <Button
        type={authLook.other}
        text={translate('signIn.signInWithBiometric')}
        iconLeading={withIconResizeHOC(icons.biometricCustom, {
          s: iconSizes[3],
          color: authLook.link,
        })}
        disabled={signIn.isLoading}
        onPress={() => void signIn.onPressSignInWithBiometric()}
        testID="auth-sign-in-screen-btn-sign-in-with-biometric"
      />
      <Box rowAlignCenter justifyCenter spacing="1">
        {withIconResizeHOC(icons.ideaCustom, { s: 16, color: authLook.quiet })}
        <Text variants="caption" color={authLook.quiet}>
          {translate('signIn.helpTextSignInWithBiometric')}
        </Text>
      </Box>
    </Box>
  );
}

function SignUp({ signIn }: { signIn: SignIn }) {
  const bottom = useFootInset();
  return (
    <View
      style={[styles.footer, { paddingBottom: bottom + gap }]}
      testID="auth-sign-in-screen_footer"
    >
      <Text variants="bodyLarge" color={authLook.text}>
        {`${translate('signIn.questionSignUp')} `}
      </Text>
      <Link
        variants="bodyLargeBold"
        isUnderlined={isColorful}
        text={translate('signIn.signUp')}
        onPress={signIn.onPressSignUp}
        disabled={signIn.isLoading}
        testID="auth-sign-in-screen_sign-up"
      />
    </View>
  );
}

/** One screen with two looks: on the brand's colours the form gathers at the bottom. */
export function SignInScreen() {
  const signIn = useSignIn({ showInlineErrorMessage: !isColorful });
  const { isLoading, messageError } = signIn;
  useStatusBar(isColorful ? 'light' : 'dark');

  return (
    <Container
      testID="auth-sign-in-screen"
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: '',
        hasLinearBackgroundColor: false,
        style: styles.header,
        showBackButton: signIn.visibleBackButton,
        backButtonOnPress: () => isLoading || NavigationService.goBack(),
      }}
      CustomBackground={isColorful ? ColorfulGround : undefined}
      hasSpaceGradient={false}
    >
      <Content
        scrollEnabled
        testID="auth-sign-in-screen_content"
        contentContainerStyle={styles.content}
      >
        {isColorful && (
          <>
            <View style={styles.above} />
            <Image
              source={authLook.logo}
              resizeMode="contain"
              accessibilityLabel={AppConfig.APP_NAME}
              style={styles.logo}
            />
          </>
        )}
        <Text variants="h3" role="heading" textAlignCenter color={authLook.text}>
          {translate('signIn.largeTitle')}
        </Text>
        <Text variants="bodyLarge" textAlignCenter color={authLook.quiet} style={styles.subTitle}>
          {translate('signIn.subTitle')}
        </Text>

        <Fields signIn={signIn} />
        {!!messageError && (
          <Text
            variants="body"
            color={colors.error}
            role="alert"
            style={styles.message}
            testID="auth-sign-in-screen-message-error"
          >
            {messageError}
          </Text>
        )}
        <Button
          type={authLook.main}
          text={translate('signIn.signIn')}
          loading={isLoading}
          onPress={signIn.form.submit}
          containerStyle={styles.button}
          testID="auth-sign-in-screen_button_sign_in"
        />
        <Recovery signIn={signIn} />
        <Box rowAlignCenter spacing="3" style={styles.or} testID="auth-sign-in-screen-divider">
          <View style={styles.line} />
          <Text variants="body" color={authLook.quiet}>
            {translate('signIn.or')}
          </Text>
          <View style={styles.line} />
        </Box>
        {signIn.hasBiometrics && <WithBiometrics signIn={signIn} />}
        {isColorful && <View style={styles.below} />}
        {isColorful && <SignUp signIn={signIn} />}
      </Content>
      {!isColorful && <SignUp signIn={signIn} />}
    </Container>
  );
}

export default SignInScreen;

const gap = scaled(space[4]);

const styles = StyleSheet.create({
  header: { backgroundColor: isColorful ? colors.transparent : colors.gray },
  content: {
    flexGrow: 1,
    paddingTop: isColorful ? gap : scaled(space[8]),
    paddingHorizontal: scaled(space[6]),
    paddingBottom: 0,
  },
  above: { flexGrow: 3 },
  below: { flexGrow: 1 },
  logo: {
    width: scaled(170),
    height: scaled(46),
    marginTop: scaled(space[6]),
    marginBottom: scaled(space[6]),
    alignSelf: 'center',
    borderWidth: 0,
    borderRadius: 0,
  },
  subTitle: { marginTop: scaled(space[1]), marginBottom: scaled(space[6]) },
  message: { marginTop: scaled(space[2]) },
  button: { marginTop: scaled(space[6]) },
  or: { marginVertical: scaled(space[5]) },
  line: { flex: 1, height: 1, backgroundColor: authLook.line },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    paddingTop: isColorful ? scaled(space[6]) : gap,
    backgroundColor: authLook.footer,
  },
});
