import type { Routes } from '@/core';
import type { TopUp } from './topUp';
import type { PhonePlanEntry, PhoneServiceType } from './topUpCases';

declare module '@/core' {
  interface RouteParams {
    prepaidPhoneTopupScreen: { phoneServiceType?: PhoneServiceType };
    selectPhonePlanScreen: {
      topUp: TopUp;
      /** The plans of a group, where one was opened. */
      listInfo?: readonly PhonePlanEntry[];
    };
    phoneTopUpConfirmationScreen: TopUp;
  }
}

const recordOf = (params: object) => JSON.stringify(params);

export const topUpRoutes: Routes = {
  prepaidPhoneTopupScreen: {
    load: () => import('./PrepaidPhoneTopupScreen'),
    leadsTo: ['phoneTopUpConfirmationScreen', 'selectPhonePlanScreen'],
    recordOf,
  },
  selectPhonePlanScreen: {
    load: () => import('./SelectPhonePlanScreen'),
    leadsTo: ['phoneTopUpConfirmationScreen'],
    recordOf,
  },
  phoneTopUpConfirmationScreen: {
    load: () => import('./PhoneTopUpConfirmationScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf,
  },
};
