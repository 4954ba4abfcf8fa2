import type { Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { Wristband } from './wristband';

declare module '@/core' {
  interface RouteParams {
    nfcDevicesListScreen: { srcCard: CardRecord };
    nfcAllDeviceListScreen: { accountId: string };
    nfcDeviceDetailScreen: { bandId: NonNullable<Wristband['bandId']> };
  }
}

export const wristbandRoutes: Routes = {
  nfcDevicesListScreen: {
    load: () => import('./list/NFCDevicesListScreen'),
    recordOf: ({ srcCard }) => srcCard.tokenValue ?? '',
    leadsTo: ['nfcDeviceDetailScreen'],
  },
  nfcAllDeviceListScreen: {
    load: () => import('./list/NFCAllDeviceListScreen'),
    leadsTo: ['nfcDeviceDetailScreen'],
  },
  nfcDeviceDetailScreen: {
    load: () => import('./detail/NFCDeviceDetailScreen'),
    recordOf: ({ bandId }) => String(bandId),
  },
};
