import { memo, useEffect } from 'react';
import { AppConfig, initMixpanel, ScreenName, type RouteKey } from '@/core';
import { SignInScreen } from '@/features/sign-in/SignInScreen';
import { createStack } from '@/platform/stack';
import { lateScreen } from './guestScreens';
import { screenLayout } from './screenLayout';

const Stack = createStack();

/** What a guest reaches from the sign-in screen. */
const steps: { key: RouteKey; isHeld?: boolean }[] = [
  { key: 'forgotPasswordScreen' },
  { key: 'forgotPasswordVerifyCodeScreen' },
  { key: 'forgotPasswordResetPasswordScreen' },
  { key: 'verifyEmailPhoneScreen', isHeld: true },
  { key: 'confirmOtpOfEmailScreen', isHeld: true },
  { key: 'confirmOtpOfPhoneScreen', isHeld: true },
  { key: 'setYourPasswordScreen', isHeld: true },
  { key: 'setPinScreen', isHeld: true },
  { key: 'confirmPinScreen', isHeld: true },
  { key: 'completeBasicInfoScreen' },
  { key: 'ondaloResetPasswordScreen' },
  { key: 'ondaloEnterVerificationCodeScreen' },
  { key: 'ondaloEnterNewPasswordScreen' },
  { key: 'verifyPhoneScreen' },
  { key: 'confirmOtpForgotScreen' },
];
const screens = steps.map((step) => ({ ...step, component: lateScreen(step.key) }));

/** The frame of a guest where everybody must sign in. */
export const AuthStackNavigator = memo(function AuthStackNavigator() {
  useEffect(() => initMixpanel(AppConfig.MIXPANEL_TOKEN), []);
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={screenLayout}>
      <Stack.Screen
        name={ScreenName.signInScreen}
        component={SignInScreen}
        initialParams={{ visibleBackButton: false }}
      />
      {screens.map(({ key, isHeld, component }) => (
        <Stack.Screen
          key={key}
          name={ScreenName[key]}
          component={component}
          options={{ gestureEnabled: !isHeld }}
        />
      ))}
    </Stack.Navigator>
  );
});
