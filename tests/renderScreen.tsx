import { act, render, waitFor } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Frame } from '@/app/frame/Frame';
import { Navigation } from '@/app/frame/Navigation';
import { navigationRootRef, NavigationService, type RouteArguments, type RouteKey } from '@/core';
import { GestureRoot } from '@/platform/gesture-root';
import { createStack } from '@/platform/stack';
import { storeNow } from './store';

export { prepareSignedInFrame } from '@/app/navigation/AuthGuard';

const phone = {
  frame: { x: 0, y: 0, width: 428, height: 926 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
const Stack = createStack();
const Nothing = () => null;

/** The route on top. */
export const openRoute = () => navigationRootRef.current?.getCurrentRoute()?.name;

/** Draws the application's frame around its own navigators, or around others. */
export const renderFrame = (navigators?: ReactNode) =>
  render(
    <GestureRoot>
      <Provider store={storeNow()}>
        <SafeAreaProvider initialMetrics={phone}>
          <Frame>
            <Navigation>{navigators}</Navigation>
          </Frame>
        </SafeAreaProvider>
      </Provider>
    </GestureRoot>,
  );

/**
 * Draws a screen within the application's frame, with its popups, toasts and PIN drawer. A route is
 * opened above an empty tab bar, and leads on to the real screens; a component that is no route's
 * stands above an empty home tab.
 */
export async function renderScreen<Key extends RouteKey>(
  screen: Key | ComponentType,
  ...given: RouteArguments<Key>
) {
  const isRoute = typeof screen === 'string';
  renderFrame(
    isRoute ? undefined : (
      <Stack.Navigator>
        <Stack.Screen name="HomeTab" component={Nothing} />
        <Stack.Screen name="componentTemplate" component={screen} />
      </Stack.Navigator>
    ),
  );
  await waitFor(() => expect(openRoute()).toMatch(/^(bottomTabNavigator|HomeTab)$/));
  await act(async () => {
    if (isRoute) NavigationService.push(screen, ...given);
    else NavigationService.push('componentTemplate');
  });
}
