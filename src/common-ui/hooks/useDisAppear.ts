import { useEffect } from 'react';
import {
  useNavigation,
  usePreventRemove,
  type EventArg,
  type NavigationAction,
} from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { getFetchingActionsState } from '@/api';
import { isConnectedSelector, store } from '@/core';
import { useLatest } from './useLatest';

type Root = Parameters<typeof getFetchingActionsState>[0] &
  Parameters<typeof isConnectedSelector>[0];
type LeaveEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/**
 * Runs when the member is about to leave the screen for good. Until then the screen holds the member
 * during the use cases that it names as those it waits for; without a connection these may never end, so
 * then they hold nobody. Money in motion holds every screen by itself.
 */
export function useDisAppear(
  onLeave?: (event: LeaveEvent) => unknown,
  waitsFor: readonly { type: string }[] = [],
) {
  const navigation = useNavigation();
  const isUnderWay = (root: Root) =>
    isConnectedSelector(root) && waitsFor.some(({ type }) => getFetchingActionsState(root)[type]);
  usePreventRemove(useSelector(isUnderWay), ({ data: { action } }) => {
    // Whoever goes on as soon as a use case has ended is faster than the drawing.
    if (!isUnderWay(store.getState<Root>())) navigation.dispatch(action);
  });

  const leave = useLatest((event: LeaveEvent) => void (event.defaultPrevented || onLeave?.(event)));
  useEffect(() => navigation.addListener('beforeRemove', leave), [navigation, leave]);
}
