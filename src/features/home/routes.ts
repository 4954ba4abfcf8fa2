import type { Routes } from '@/core';
import { loadImageFullScreen } from '@/common-ui';
import type { ContentGroup, WantedGroup } from '@/domain/merchants/contentGroups';

declare module '@/core' {
  interface RouteParams {
    imagesContentScreen: WantedGroup;
    videoListScreen: WantedGroup;
    businessCardScreen: { businessCardContent: ContentGroup };
    imageViewFullScreen: { source: { uri: string } };
    fullScreenVideo: { fileMp4?: string | null };
    specialListScreen: ContentGroup;
  }
}

const groupOf = ({ groupID, linqoType }: Pick<ContentGroup, 'groupID' | 'linqoType'>) =>
  `${linqoType} ${groupID}`;

export const homeRoutes: Routes = {
  HomeTab: { tab: 'home', load: () => import('./HomeScreen') },
  featuredMerchantsListScreen: { load: () => import('./lists/FeaturedMerchantsListScreen') },
  featuredProductsListScreen: {
    load: () => import('./lists/FeaturedProductsListScreen'),
    leadsTo: ['productDetailScreen'],
  },
  imagesContentScreen: { load: () => import('./contents/ImagesContentScreen'), recordOf: groupOf },
  imageViewFullScreen: { load: loadImageFullScreen },
  videoListScreen: { load: () => import('./contents/VideoListScreen'), recordOf: groupOf },
  specialListScreen: { load: () => import('./contents/SpecialListScreen'), recordOf: groupOf },
  weeklySpecialList: { load: () => import('./contents/WeeklySpecialList') },
  businessCardScreen: {
    load: () => import('./contents/BusinessCardScreen'),
    leadsTo: ['storeDetailScreen'],
    recordOf: ({ businessCardContent }) => groupOf(businessCardContent),
  },
  fullScreenVideo: { load: () => import('./contents/FullScreenVideo') },
  showVideoFullScreen: { isAboveAll: true, load: () => import('./contents/VideoFullScreen') },
  featuredGiftCardsListScreen: { load: () => import('./lists/FeaturedGiftCardsListScreen') },
};
