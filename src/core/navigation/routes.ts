import type { ComponentType } from 'react';
import { useRoute } from '@react-navigation/native';
import type { LayoutEntry } from '../config/moduleConfiguration';
import type { RouteKey } from '../constants/screenNames';

/**
 * What each route takes. The feature that draws a route adds it by declaration:
 * `declare module '@/core' { interface RouteParams { … } }`. A route that isn't here takes nothing.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- features fill it
export interface RouteParams {}

/** What every destination may be given: how to get there. */
type WayThere = {
  /** A tab, or another route that is gone to where it stands, never opened above the tabs. */
  isNeedNavigate?: boolean;
  /** Leads through the sign-in, signed in or not. */
  forceCheckAuthentication?: boolean;
  ignoreCheckBiometrics?: boolean;
};

export type ParamsOf<Key extends RouteKey> = WayThere &
  (Key extends keyof RouteParams ? RouteParams[Key] : unknown);

/** The rest of a call that names a route: left out only where the route needs nothing. */
export type RouteArguments<Key extends RouteKey> =
  object extends ParamsOf<Key> ? [params?: ParamsOf<Key>] : [params: ParamsOf<Key>];

/** What a screen is given where it stands on a bottom tab. */
export type TabScreenProps = { layoutConfig: LayoutEntry[]; asTabLayout: true };

export type Route<Params> = {
  /** Its code is evaluated when it is first opened. */
  load(): Promise<{ default: ComponentType<TabScreenProps> }>;
  /** Where members go from here: the code of these is fetched meanwhile. */
  leadsTo?: RouteKey[];
  /** The key of the bottom tab that it stands on. All others open above the tabs. */
  tab?: string;
  /** On a tab, and above the tabs as well. */
  isAlsoAboveTabs?: boolean;
  /** Lies above the tabs and the sign-in alike, in the frame that holds both. */
  isAboveAll?: boolean;
  /** No swipe leaves it: a step that counts, or a result that is to be read. */
  isHeld?: boolean;
  /** Tells how a payment ended. It is there before any screen that `leadsTo` it. */
  isResult?: boolean;
  /** Names the record that it shows: opened again for another one, it starts afresh. */
  recordOf?(params: Params): string | number | null | undefined;
};

/** The screens of a feature, by route. */
export type Routes = { [Key in RouteKey]?: Route<ParamsOf<Key>> };

/** Somewhere to go, for tables of such places. */
export type Place = { [Key in RouteKey]: { opens: Key; params?: ParamsOf<Key> } }[RouteKey];

/** What the screen was opened with: `useRouteParams<'imageFullScreen'>()`. */
export const useRouteParams = <Key extends RouteKey>() =>
  (useRoute().params ?? {}) as Readonly<ParamsOf<Key>>;
