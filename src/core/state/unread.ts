import { authSelectors, type AuthRoot } from '../session/authSlice';
import type { Holding } from '../store/store';
import {
  getMyRewardInfoStore,
  getTenantConfig,
  type appConfigurationSlice,
} from './appConfigurationSlice';
import type { appCounterSlice } from './appCounterSlice';

type Root = AuthRoot & Holding<typeof appConfigurationSlice> & Holding<typeof appCounterSlice>;

/** How much waits for the member behind a tab or a menu row of this key. Nothing waits for a guest. */
export function getUnread(root: Root, key: string): number {
  if (!authSelectors.isLoggedIn(root)) return 0;
  if (key === 'messages') return root.appCounterReducer.messageUnread;
  const hasRewards = key === 'wallet' && getTenantConfig(root)?.showCommissionBonus;
  return (hasRewards && getMyRewardInfoStore(root)?.unread) || 0;
}
