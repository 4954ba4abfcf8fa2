import type { PropsWithChildren } from 'react';
import { DefaultTheme, NavigationContainer, type NavigationAction } from '@react-navigation/native';
import {
  analyticsMixPanelKeyEvent,
  appEvents,
  inWindow,
  logger,
  navigationRootRef,
  NavigationService,
  routeNameRef,
  ScreenName,
  trackEvent,
  type AnyRoutes,
  type RouteKey,
} from '@/core';
import { LightTheme, useBackHandler } from '@/common-ui';
import { AuthGuard } from '../navigation/AuthGuard';
import { loadScreens } from '../navigation/guestScreens';

const { gray, primary } = LightTheme.colors;
/** The ground of a screen that is still loading. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: gray, primary } };

const keepContainer = inWindow(navigationRootRef);
const currentRoute = () => navigationRootRef.current?.getCurrentRoute()?.name ?? '';

function onReady() {
  const name = currentRoute();
  routeNameRef.current = name;
  // Who waits for a screen to go may have begun in a window that has gone with it.
  appEvents.emit('currentRouteName', { name });
  NavigationService.onFrameDrawn();
}

function onStateChange() {
  const name = currentRoute();
  if (name !== routeNameRef.current) logger.log(`Navigate to ${name}`);
  appEvents.emit('currentRouteName', { name });
  trackEvent(analyticsMixPanelKeyEvent.screenViewed, { screenName: name });
  routeNameRef.current = name || null;
  NavigationService.onFrameDrawn();
}

/** What has a screen may be missing from this frame alone: Home, where a guest sees the sign-in. */
async function nameMissing({ payload }: Readonly<NavigationAction>) {
  const { name } = (payload ?? {}) as { name?: string };
  if (!__DEV__ || !name) return;
  const { screenOf } = await loadScreens();
  const keys = Object.keys(ScreenName) as RouteKey[];
  if (!keys.some((key) => ScreenName[key] === name && screenOf(key)))
    console.warn(`The route "${name}" has no screen.`);
}

/** The screens. They take live objects as parameters, so none of them has an address. */
export function Navigation({ children = <AuthGuard /> }: PropsWithChildren) {
  useBackHandler();
  return (
    <NavigationContainer<AnyRoutes>
      ref={keepContainer as never}
      theme={theme}
      onReady={onReady}
      onStateChange={onStateChange}
      onUnhandledAction={nameMissing}
      documentTitle={{ enabled: false }}
    >
      {children}
    </NavigationContainer>
  );
}
