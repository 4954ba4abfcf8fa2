import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useNavigation } from '@react-navigation/native';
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
import { useAnotherTry, useAppear, useLatest, useRenewal } from '@/common-ui';
import { findPoint } from '@/domain/points/pointCases';
import { getShoppingCartQuantity } from '@/domain/orders/cartCases';
import { getConfigurableHomeScreen } from '@/features/configuration/offers';
import { observable } from '@/platform/observable';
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

/** How far each section is that was asked for, by its key. */
type Progress = Partial<Record<string, 'waiting' | 'answered' | 'failed' | 'not for guests'>>;

/** Has the sections of the layout loaded, side by side, when they are due. */
export function useHome(layout: LayoutEntry[]) {
  const [progress] = useState(() => observable<Progress>({}));
  const [isRefreshing, setRefreshing] = useState(false);

  async function loadSection(key: string, { load, isMembersOwn }: HomeSection) {
    // Once there is an answer, it stays whatever comes of the next question.
    function end(how: Progress[string]) {
      const before = progress.get();
      if (before[key] !== 'answered') progress.set({ ...before, [key]: how });
    }
    if (isMembersOwn && !isMember())
      return progress.set({ ...progress.get(), [key]: 'not for guests' });
    end('waiting');
    const outcome = await load?.();
    if (outcome?.kind !== 'overtaken')
      end(!outcome || outcome.kind === 'accepted' ? 'answered' : 'failed');
  }
  const load = (isDue: (key: string, section: HomeSection) => boolean = () => true) =>
    Promise.all(
      [...sections]
        .filter(([key, section]) => !isHidden(layout, key) && isDue(key, section))
        .map(([key, section]) => loadSection(key, section)),
    );
  const loadShortLived = () => load((_, { isShortLived }) => !!isShortLived);
  const wasAsked = () => Object.keys(progress.get()).length > 0;

  function loadAll() {
    loadFrame();
    const ends = load();
    // Last: what is told to the server makes all answers old, also those that this has just shared.
    if (isMember()) AppService.instance.updateUserLocation({});
    return ends;
  }

  // Nobody is told that the connection is gone before they want something: Home waits for it.
  const isConnected = !!useSelector(isConnectedSelector);
  const isDue = () => !wasAsked() || authSelectors.isRefreshHome(root());
  const loadDue = () => {
    if (isOffline()) return;
    if (isDue()) {
      void loadAll();
      store.dispatch(setRefreshHome({ isRefreshHome: false }));
    } else void loadShortLived();
  };
  useAppear(loadDue);
  useRenewal(['homeScreenRefresh'], loadShortLived);
  // A session can resume when its home is already there.
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const navigation = useNavigation();
  const loadLate = useEffectEvent(() => {
    if (isConnected && isDue() && navigation.isFocused()) loadDue();
  });
  useEffect(() => loadLate(), [isConnected, isLoggedIn]);
  const loadFailed = useLatest(() => void load((key) => progress.get()[key] === 'failed'));
  useAnotherTry(loadFailed);

  // A new layout may show what the one before had hidden.
  const loadMissing = useEffectEvent(() => {
    if (wasAsked()) void load((key) => !progress.get()[key]);
  });
  useEffect(() => loadMissing(), [layout]);

  async function refresh() {
    setRefreshing(true);
    await loadAll();
    setRefreshing(false);
  }
  return { loading: { progress, loadFailed }, isRefreshing, refresh };
}

/** How far one section is. Each asks for itself, so that an answer draws none of the others anew. */
export function useProgress(
  { progress, loadFailed }: ReturnType<typeof useHome>['loading'],
  key: string,
) {
  const isConnected = !!useSelector(isConnectedSelector);
  const isLoggedIn = !!useSelector(authSelectors.isLoggedIn);
  const how = useSyncExternalStore(progress.subscribe, () => progress.get()[key] ?? 'waiting');
  return {
    isLoading: isConnected && (how === 'waiting' || (isLoggedIn && how === 'not for guests')),
    retry: how === 'failed' ? loadFailed : undefined,
  };
}
