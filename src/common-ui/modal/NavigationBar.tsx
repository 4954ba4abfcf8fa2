import type { ComponentType } from 'react';
import { View } from 'react-native';
import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { useTabBarInset } from '../helpers/insets';
import { makeTestAttributes } from '../helpers/testAttributes';
import { LightTheme } from '../theme';

type TabScreen = {
  name: string;
  options?: BottomTabNavigationOptions;
  component: ComponentType<{ layoutConfig?: unknown; asTabLayout?: boolean }>;
  /** A tab that one of its guards refuses is left out. */
  canActivate?: boolean[];
  tabProps?: { layouts?: unknown };
};

type NavigationBarProps = {
  screensProps: TabScreen[];
  initialTab?: string;
  /** Shows the screens without their layouts. */
  isPreviewMode?: boolean;
  testID?: string;
};

const Tab = createBottomTabNavigator();

/** A bar of tabs as the application's own, to be looked at. */
export function NavigationBar({
  screensProps,
  initialTab,
  isPreviewMode = false,
  testID = 'navigation_bar',
}: NavigationBarProps) {
  const bottom = useTabBarInset();
  const screens = screensProps.filter(({ canActivate }) => !canActivate?.includes(false));
  const first = screens.find(({ name }) => name === initialTab) ?? screens[0];
  return (
    <View style={{ flex: 1 }} {...makeTestAttributes(testID)}>
      {first && (
        <Tab.Navigator
          initialRouteName={first.name}
          safeAreaInsets={{ bottom }}
          screenOptions={screenOptions}
        >
          {screens.map(({ name, options, component: Screen, tabProps }) => (
            <Tab.Screen key={name} name={name} options={options}>
              {(props) => (
                <Screen
                  {...props}
                  {...(!isPreviewMode && { layoutConfig: tabProps?.layouts, asTabLayout: true })}
                />
              )}
            </Tab.Screen>
          ))}
        </Tab.Navigator>
      )}
    </View>
  );
}

const { colors, shadows } = LightTheme;
const screenOptions: BottomTabNavigationOptions = {
  tabBarShowLabel: false,
  tabBarHideOnKeyboard: true,
  tabBarActiveTintColor: colors.primary,
  tabBarInactiveTintColor: colors.black60,
  tabBarStyle: { backgroundColor: colors.white, borderTopWidth: 0, ...shadows[3] },
  tabBarIconStyle: { flex: 1 },
  sceneStyle: { backgroundColor: colors.gray },
};
