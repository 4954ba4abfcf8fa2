import type { NavigationContainerRef } from '@react-navigation/native';

/** What a route was given, for code that serves every route. */
export type AnyParams = Record<string, unknown>;
export type AnyRoutes = Record<string, AnyParams | undefined>;

/** What the identity server's client offers to rooms below it. */
type AppAuthActions = {
  /** Ends the member's session there, when there is one. */
  logout(): Promise<unknown>;
};

type Ref<T> = { current: T | null };

/**
 * For the `ref` of what stands once in the application's window. Android can draw a new window before the old
 * one has gone, which then takes away only what is its own.
 */
export const inWindow =
  <T>(place: Ref<T>) =>
  (own: T | null) => {
    place.current = own;
    return () => {
      if (place.current === own) place.current = null;
    };
  };

/** Filled by the application's frame while it is drawn. */
export const navigationRootRef: Ref<NavigationContainerRef<AnyRoutes>> = { current: null };
export const screenInFront = () => navigationRootRef.current?.getCurrentRoute()?.key;
export const routeNameRef: Ref<string> = { current: null };
/** Filled once the application is usable. */
export const appAuthActions: Ref<AppAuthActions> = { current: null };
