import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    WebViewScreen: { url: string; title?: string };
  }
}

export const helpRoutes: Routes = {
  contactInformationScreen: { load: () => import('./ContactInformationScreen') },
  aboutScreen: { load: () => import('./about/AboutScreen') },
  faqsScreen: { load: () => import('./FAQsScreen') },
  howToVideosScreen: { load: () => import('./HowToVideosScreen') },
  WebViewScreen: { load: () => import('./WebViewScreen'), recordOf: ({ url }) => url },
};
