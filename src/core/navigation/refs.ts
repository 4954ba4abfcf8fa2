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

/** Filled by the application's frame while it is drawn. */
export const navigationRootRef: Ref<NavigationContainerRef<AnyRoutes>> = { current: null };
export const screenInFront = () => navigationRootRef.current?.getCurrentRoute()?.key;
export const routeNameRef: Ref<string> = { current: null };
/** Filled once the application is usable. */
export const appAuthActions: Ref<AppAuthActions> = { current: null };
