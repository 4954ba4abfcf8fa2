import type { ComponentType } from 'react';
import type { AnyParams, Route, RouteKey, TabScreenProps } from '@/core';
import { later, loadImageFullScreen, Loading } from '@/common-ui';
import { fetchIcons } from '@/icons';
import { SignInScreen } from '@/features/sign-in/SignInScreen';
import * as features from '../tables/routes';

type Row = Route<AnyParams>;
/** Stands on a tab with the tab's layout, above the tabs without. */
export type Screen = ComponentType<Partial<TabScreenProps>>;

const rows: Partial<Record<RouteKey, Row>> = Object.assign(
  { imageFullScreen: { load: loadImageFullScreen } },
  ...Object.values(features),
);

async function fetchScreen(key: RouteKey) {
  const row = rows[key];
  if (row) built[key]?.ahead(await loadWhole(row));
}
const fetchAhead = (key: RouteKey) => fetchScreen(key).catch(() => undefined);

/**
 * Where money moves, what tells how it ended comes too, and the history that has it where nobody can tell. A new
 * version on the host may take its files away at any moment, and who has paid would find "Pay" again.
 */
async function loadWhole({ load, leadsTo = [] }: Row) {
  const results = leadsTo.filter((key) => rows[key]?.isResult);
  const rest = results.length
    ? [fetchIcons(), ...[...results, 'transactionHistoryScreen' as const].map(fetchScreen)]
    : [];
  const [code] = await Promise.all([load(), ...rest]);
  return code;
}

async function loadWithNext(row: Row) {
  const code = await loadWhole(row);
  row.leadsTo?.forEach(fetchAhead);
  return code;
}
const screen = (row: Row) =>
  later(
    () => loadWithNext(row),
    () => <Loading absolute />,
  );

const built = Object.fromEntries(Object.entries(rows).map(([key, row]) => [key, screen(row)]));

const screens: Partial<Record<string, ComponentType<TabScreenProps>>> = {
  ...built,
  // What a guest sees first is there at once.
  signInScreen: SignInScreen,
};

export const screenOf = (key: RouteKey) => screens[key] as Screen;

const keys = Object.keys(rows) as RouteKey[];
const isAboveTabs = ({ tab, isAlsoAboveTabs, isAboveAll }: Row) =>
  isAlsoAboveTabs || !(tab || isAboveAll);

/** The routes above the tab bar. */
export const aboveTabs: RouteKey[] = [
  'signInScreen',
  ...keys.filter((key) => isAboveTabs(rows[key]!)),
];
export const isHeld = (key: RouteKey) => key === 'signInScreen' || !!rows[key]?.isHeld;

/** Tells the records of a route apart, for the navigator. */
export function recordIdOf(key: RouteKey) {
  const recordOf = rows[key]?.recordOf;
  return (
    recordOf &&
    (({ params = {} }: { params?: object }) => recordOf(params as AnyParams)?.toString())
  );
}

const onTab = (tab: string) => keys.find((key) => rows[key]?.tab === tab);

/** The route of a bottom tab, by tab key; any other key shows the home screen. */
const tabRoute = (tab: string) => onTab(tab) ?? onTab('home') ?? 'HomeTab';

export const tabScreen = (tab: string): Screen => screenOf(tabRoute(tab));
export const fetchTab = (tab: string) => fetchAhead(tabRoute(tab));
