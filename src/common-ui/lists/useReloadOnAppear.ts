import { useAppear } from '../hooks/useAppear';
import { EGetItemsListStatus, type ItemsListStatus } from './pages';

type Reloadable = { isWaiting: boolean; reload: (status?: ItemsListStatus) => void };

/** Has a list that loads by itself ask the server again whenever its screen comes back to the front. */
export const useReloadOnAppear = ({ isWaiting, reload }: Reloadable) =>
  useAppear(() => {
    if (!isWaiting) reload(EGetItemsListStatus.BackgroundRefreshing);
  });
