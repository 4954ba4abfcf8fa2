import type { PropsWithChildren } from 'react';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import {
  analyticsMixPanelKeyEvent,
  appEvents,
  inWindow,
  logger,
  navigationRootRef,
  NavigationService,
  routeNameRef,
  trackEvent,
  type AnyRoutes,
} from '@/core';
import { LightTheme, useBackHandler } from '@/common-ui';
import { AuthGuard } from '../navigation/AuthGuard';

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

/** The screens. They take live objects as parameters, so none of them has an address. */
export function Navigation({ children = <AuthGuard /> }: PropsWithChildren) {
  useBackHandler();
  return (
    <NavigationContainer<AnyRoutes>
      ref={keepContainer as never}
      theme={theme}
      onReady={onReady}
      onStateChange={onStateChange}
      // Such as the home tab, asked for while a guest sees the sign-in frame alone.
      onUnhandledAction={({ type }) => logger.warn('No route for', type)}
      documentTitle={{ enabled: false }}
    >
      {children}
    </NavigationContainer>
  );
}
