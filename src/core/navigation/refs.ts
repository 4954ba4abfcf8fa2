import type { NavigationContainerRef } from '@react-navigation/native';

/** What a route was given, for code that serves every route. */
export type AnyParams = Record<string, unknown>;
export type AnyRoutes = Record<string, AnyParams | undefined>;

/** What the identity server's provider offers to code outside screens. */
export type AppAuthActions = {
  /** The tokens that the identity server gave this member, when there are any. */
  tokenData?: { id_token?: string };
  logout(idToken: string): Promise<unknown>;
  getMetaData(): Promise<unknown>;
};

type Ref<T> = { current: T | null };

/** Filled by the application's frame while it is drawn. */
export const navigationRootRef: Ref<NavigationContainerRef<AnyRoutes>> = { current: null };
export const routeNameRef: Ref<string> = { current: null };
export const appAuthActions: Ref<AppAuthActions> = { current: null };
