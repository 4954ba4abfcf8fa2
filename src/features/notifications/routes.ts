import type { Routes } from '@/core';

export const notificationRoutes: Routes = {
  notificationListScreen: { load: () => import('./list/NotificationListScreen') },
  notificationSettingsScreen: { load: () => import('./settings/NotificationSettingsScreen') },
};
