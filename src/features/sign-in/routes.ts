import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    welcomeBackScreen: { username?: string };
  }
}

export const signInRoutes: Routes = {
  welcomeBackScreen: {
    load: () => import('./welcome-back/WelcomeBackScreen'),
    recordOf: ({ username }) => username,
    leadsTo: ['getStartedScreen', 'usernameScreen'],
  },
};
