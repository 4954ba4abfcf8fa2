import type { Routes } from '@/core';
import type { InviteKind, InviteType } from './invitation';

declare module '@/core' {
  interface RouteParams {
    inviteFriendsScreen: { inviteType?: InviteType; inviteActionType?: InviteKind };
    contactListScreen: {
      /** Hears of the number that the member picks, as the contacts hold it. */
      onGoBack?: (phoneNumber: string) => void;
      /** What the numbers have to begin with, as digits. */
      callingCodeParam?: string;
    };
  }
}

export const invitationRoutes: Routes = {
  userGroupListScreen: {
    load: () => import('./hub/UserGroupListScreen'),
    leadsTo: ['inviteFriendsScreen'],
  },
  inviteFriendsScreen: { load: () => import('./invitees/InviteFriendsScreen') },
  contactListScreen: { load: () => import('./contacts/ContactListScreen') },
};
