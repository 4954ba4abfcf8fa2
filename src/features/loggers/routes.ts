import type { Routes } from '@/core';

export const loggersRoutes: Routes = {
  loggersListScreen: { load: () => import('./LoggersListScreen') },
};
