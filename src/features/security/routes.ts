import type { Routes } from '@/core';

declare module '@/core' {
  interface HandedOver {
    securitySetPinScreen: { currentPin: string };
    securityConfirmPinScreen: { currentPin: string; pin: string };
  }
}

export const securityRoutes: Routes = {
  securityScreen: { load: () => import('./SecurityScreen') },
  securityCurrentPinScreen: {
    load: () => import('./pin/CurrentPinScreen'),
    leadsTo: ['securitySetPinScreen'],
  },
  securitySetPinScreen: {
    load: () => import('./pin/SetPinScreen'),
    leadsTo: ['securityConfirmPinScreen'],
  },
  securityConfirmPinScreen: { load: () => import('./pin/ConfirmPinScreen') },
  changePasswordScreen: { load: () => import('./password/ChangePasswordScreen') },
};
