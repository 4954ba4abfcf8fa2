import type { Routes } from '@/core';
import type { ContentGroup } from '@/domain/merchants/contentGroups';
import type { FilledOrder, TicketOrder } from './order';

declare module '@/core' {
  interface RouteParams {
    ticketsListToBuyScreen: ContentGroup & { latitude?: number; longitude?: number };
    userInformationBuyTicketScreen: { order: TicketOrder };
    ticketConfirmationScreen: { order: FilledOrder };
    ticketDetailScreen: { id?: string };
  }
}

const recordOf = ({ order }: { order: TicketOrder }) => order.id;

export const ticketsRoutes: Routes = {
  ticketsListToBuyScreen: {
    load: () => import('./choosing/TicketsListToBuyScreen'),
    leadsTo: ['userInformationBuyTicketScreen'],
    recordOf: ({ fkUser, groupID }) => `${fkUser} ${groupID}`,
  },
  userInformationBuyTicketScreen: {
    load: () => import('./buyer/UserInformationBuyTicketScreen'),
    leadsTo: ['ticketConfirmationScreen'],
    recordOf,
  },
  ticketConfirmationScreen: {
    load: () => import('./confirmation/TicketConfirmationScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf,
  },
  ticketDetailScreen: {
    load: () => import('./detail/TicketDetailScreen'),
    recordOf: ({ id }) => id,
  },
};
