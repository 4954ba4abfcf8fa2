import { useItemsList } from '@/common-ui';
import { type ConnectionGroup, getMyConnections, groupsThread } from './groupCases';

/** The member's groups. */
export const useGroups = () =>
  useItemsList<ConnectionGroup, object>({
    threadId: groupsThread,
    ask: getMyConnections,
    filters: {},
    renewOn: ['refreshConnectionList'],
  });
