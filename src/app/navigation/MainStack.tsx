import { useEffect } from 'react';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { enableFreeze } from 'react-native-screens';
import { useSelector } from 'react-redux';
import {
  AppConfig,
  getAppModuleConfiguration,
  initMixpanel,
  NumberConst,
  ScreenName,
  type RouteKey,
} from '@/core';
import { holdForMoney, PinDrawer, withActionSheet } from '@/common-ui';
import { checkWalletPin } from '@/features/wallet-pin/offers';
import { createStack } from '@/platform/stack';
import { BottomTabNavigator } from './BottomTabNavigator';
import { screenLayout } from './screenLayout';
import { aboveTabs, isHeld, recordIdOf, screenOf } from './screens';
import { useOtherScreen } from './useOtherScreen';

const Stack = createStack();
// Screens out of view are not drawn again.
enableFreeze(true);

const noWayBack: NativeStackNavigationOptions = { gestureEnabled: false };

const ownOptions: Partial<Record<RouteKey, NativeStackNavigationOptions>> = {
  imageFullScreen: { animation: 'fade', gestureDirection: 'vertical' },
  protocolScreen: { animation: 'slide_from_bottom', animationDuration: NumberConst.Num_100 },
};

const pushed = aboveTabs.map((key) => (
  <Stack.Screen
    key={key}
    name={ScreenName[key]}
    component={screenOf(key)}
    getId={recordIdOf(key)}
    options={isHeld(key) ? noWayBack : ownOptions[key]}
  />
));

function Tabs() {
  useOtherScreen();
  const navBars = useSelector(getAppModuleConfiguration)?.navBars;
  return <BottomTabNavigator navBars={navBars ?? []} />;
}

/** The frame of a signed-in member, and of a guest where nobody must sign in. */
function LoggedGuard() {
  useEffect(() => initMixpanel(AppConfig.MIXPANEL_TOKEN), []);
  return (
    <>
      <Stack.Navigator
        screenListeners={{ beforeRemove: holdForMoney }}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen name={ScreenName.bottomTabNavigator} component={Tabs} options={noWayBack} />
        <Stack.Group screenLayout={screenLayout}>{pushed}</Stack.Group>
      </Stack.Navigator>
      <PinDrawer checkPin={checkWalletPin} />
    </>
  );
}

export default withActionSheet(LoggedGuard);
