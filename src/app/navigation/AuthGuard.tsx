import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { AuthGuardStackName, authSelectors, getAppModuleConfiguration, ScreenName } from '@/core';
import { getSessionsEnded } from '@/api';
import { fetchIcons } from '@/icons';
import { later, Loading, useStatusBarOptions } from '@/common-ui';
import { createStack } from '@/platform/stack';
import { lateScreen, loadScreens } from './guestScreens';
import { screenLayout } from './screenLayout';
import { AuthStackNavigator } from './SignedOutStack';

const Root = createStack();
const loadFrame = () => import('./MainStack');
const VideoScreen = lateScreen('showVideoFullScreen');
const SignedInFrame = later(loadFrame, () => <Loading />);

/** Fetches what a member sees first. What can't be had now is asked for again when it's drawn. */
export const prepareSignedInFrame = () =>
  Promise.allSettled([
    loadFrame(),
    fetchIcons(),
    loadScreens().then(({ fetchTab }) => fetchTab('home')),
  ]);

/** Holds one frame: the signed-in one, or the signed-out one where everybody must sign in. */
export function AuthGuard() {
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const { requiredLogin } = useSelector(getAppModuleConfiguration)?.auth ?? {};
  const needsSignIn = !isLoggedIn && requiredLogin;
  const sessionsEnded = useSelector(getSessionsEnded);
  const statusBar = useStatusBarOptions();
  // Once the first screen stands, so that nobody waits after signing in.
  useEffect(() => {
    const timer = setTimeout(prepareSignedInFrame);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Root.Navigator screenOptions={{ headerShown: false, ...statusBar }}>
      {needsSignIn ? (
        <Root.Screen
          name={AuthGuardStackName.auth}
          component={AuthStackNavigator}
          options={{ gestureEnabled: false }}
        />
      ) : (
        <Root.Screen
          name={AuthGuardStackName.logged}
          component={SignedInFrame}
          // After a sign-out nothing that the former member had open is left.
          navigationKey={`after ${sessionsEnded}`}
        />
      )}
      <Root.Group
        screenLayout={screenLayout}
        screenOptions={{ presentation: 'transparentModal', gestureEnabled: false }}
      >
        <Root.Screen name={ScreenName.showVideoFullScreen} component={VideoScreen} />
      </Root.Group>
    </Root.Navigator>
  );
}
