import type { Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { InteractionType } from '@/domain/cards/vocabulary';
import type { Person } from '@/domain/connections/person';
import type { Transfer } from './transfer';

declare module '@/core' {
  interface RouteParams {
    transferFormScreen: {
      /** Pays unless another is chosen: the default cash card when left out. */
      sourceCard?: CardRecord;
      interactionType?: InteractionType;
      email?: string;
      initialAmount?: number;
      /** Whose address it holds gets the money, and nobody else. */
      qrCode?: string;
      /** Who gets it, and whether nobody else may be chosen. */
      friend?: Person;
      disabledRecipientPicker?: boolean;
    };
    transferConfirmationScreen: { transfer: Transfer; sourceCard?: CardRecord };
    receiveScreen: { cardInfo: CardRecord };
  }
}

export const transferRoutes: Routes = {
  transferFormScreen: {
    load: () => import('./form/TransferFormScreen'),
    leadsTo: ['transferConfirmationScreen'],
    recordOf: ({ qrCode, friend, sourceCard }) =>
      qrCode ?? String(friend?.fkUser ?? sourceCard?.tokenValue ?? ''),
  },
  transferConfirmationScreen: {
    load: () => import('./confirmation/TransferConfirmationScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ transfer }) => transfer.id,
  },
  receiveScreen: {
    load: () => import('./receive/ReceiveScreen'),
    recordOf: ({ cardInfo }) => cardInfo.tokenValue,
  },
};
