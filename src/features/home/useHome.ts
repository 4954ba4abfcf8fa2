import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { isOffline } from '@/api';
import {
  AppService,
  type AuthRoot,
  authSelectors,
  isConnectedSelector,
  type LayoutEntry,
  setRefreshHome,
  store,
} from '@/core';
import { useAppear } from '@/common-ui';
import { findPoint } from '@/domain/points/pointCases';
import { getShoppingCartQuantity } from '@/domain/orders/cartCases';
import { getConfigurableHomeScreen } from '@/features/configuration/offers';
import type { HomeSection } from './section';
import { sections } from './sections';

const root = () => store.getState<AuthRoot>();
const isMember = () => !!authSelectors.isLoggedIn(root());

/** Only a layout that hides a section saves its request: another layout may soon show it. */
const isHidden = (layout: LayoutEntry[], key: string) => {
  const rows = layout.filter((row) => row.key === key);
  return rows.length > 0 && rows.every((row) => row.isHidden);
};

/** What the header and the frame need besides the sections. */
function loadFrame() {
  void getConfigurableHomeScreen();
  if (!isMember()) return;
  void getShoppingCartQuantity();
  void findPoint();
}

/** Has the sections of the layout loaded, side by side, when they are due. */
export function useHome(layout: LayoutEntry[]) {
  const asked = useRef(new Set<string>());
  const [answered, setAnswered] = useState<ReadonlySet<string>>(new Set());
  const [isRefreshing, setRefreshing] = useState(false);

  async function loadSection(key: string, { load, isMembersOwn }: HomeSection) {
    asked.current.add(key);
    const outcome = !isMembersOwn || isMember() ? await load?.() : undefined;
    // One that failed keeps its place, and is asked for again.
    if (!outcome || outcome.kind === 'accepted') setAnswered((before) => new Set(before).add(key));
  }
  const load = (isDue: (key: string, section: HomeSection) => boolean = () => true) =>
    Promise.all(
      [...sections]
        .filter(([key, section]) => !isHidden(layout, key) && isDue(key, section))
        .map(([key, section]) => loadSection(key, section)),
    );

  function loadAll() {
    loadFrame();
    const ends = load();
    // Last: what is told to the server makes all answers old, also those that this has just shared.
    if (isMember()) AppService.instance.updateUserLocation({});
    return ends;
  }

  // Nobody is told that the connection is gone before they want something: Home waits for it.
  const isConnected = !!useSelector(isConnectedSelector);
  const loadDue = () => {
    if (isOffline()) return;
    const isFirst = !asked.current.size;
    if (isFirst || authSelectors.isRefreshHome(root())) {
      void loadAll();
      store.dispatch(setRefreshHome({ isRefreshHome: false }));
    } else void load((key, { isShortLived }) => !!isShortLived || !answered.has(key));
  };
  useAppear(loadDue);
  const loadFirst = useEffectEvent(() => {
    if (isConnected && !asked.current.size) loadDue();
  });
  useEffect(() => loadFirst(), [isConnected]);

  // A new layout may show what the one before had hidden.
  const loadMissing = useEffectEvent(() => {
    if (asked.current.size) void load((key) => !asked.current.has(key));
  });
  useEffect(() => loadMissing(), [layout]);

  async function refresh() {
    setRefreshing(true);
    await loadAll();
    setRefreshing(false);
  }
  const isLoading = (key: string) => isConnected && !answered.has(key);
  return { isLoading, isRefreshing, refresh };
}
