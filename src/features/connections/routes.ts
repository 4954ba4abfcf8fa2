import type { Routes } from '@/core';
import type { ConnectionGroup } from '@/domain/connections/groupCases';

declare module '@/core' {
  interface RouteParams {
    connectionGroupDetail: { groupInfo: ConnectionGroup };
    addConnectionToGroup: { groupInfo: ConnectionGroup };
  }
}

type Grouped = { groupInfo: ConnectionGroup };
const groupId = ({ groupInfo }: Grouped) => String(groupInfo.tagsId);

export const connectionRoutes: Routes = {
  connections: { tab: 'connections', load: () => import('./ConnectionsScreen') },
  findBusinessAndPeopleScreen: {
    load: () => import('./find/FindBusinessAndPeopleScreen'),
    leadsTo: ['storeDetailScreen', 'setLocationScreen'],
  },
  myConnectionsScreen: {
    load: () => import('./groups/MyConnectionsScreen'),
    leadsTo: ['connectionGroupDetail'],
  },
  connectionGroupDetail: {
    load: () => import('./groups/ConnectionGroupDetailScreen'),
    leadsTo: ['addConnectionToGroup', 'storeDetailScreen'],
    recordOf: groupId,
  },
  addConnectionToGroup: {
    load: () => import('./groups/AddConnectionToGroupScreen'),
    recordOf: groupId,
  },
};
