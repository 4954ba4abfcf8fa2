import { memo, useEffect } from 'react';
import { AppConfig, initMixpanel, ScreenName, type RouteKey } from '@/core';
import { recoveryRoutes } from '@/features/recovery/routes';
import { registrationRoutes } from '@/features/registration/routes';
import { SignInScreen } from '@/features/sign-in/SignInScreen';
import { createStack } from '@/platform/stack';
import { lateScreen } from './guestScreens';
import { screenLayout } from './screenLayout';

const Stack = createStack();

/** What a guest reaches from the sign-in screen. */
const steps = Object.entries<{ isHeld?: boolean }>({ ...recoveryRoutes, ...registrationRoutes });
const screens = steps.map(([name, { isHeld }]) => {
  const key = name as RouteKey;
  return { key, isHeld, component: lateScreen(key) };
});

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
