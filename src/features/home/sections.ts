import type { HomeSection } from './section';
import * as cases from './homeCases';
import { AdBannersList } from './ads/AdBannersList';
import { HomeProximity } from './nearby/HomeProximity';
import { HomeServices } from './services/HomeServices';
import { FeaturedContents } from './shelves/FeaturedContents';
import { FeaturedGiftCards } from './shelves/FeaturedGiftCards';
import { FeaturedMerchants } from './shelves/FeaturedMerchants';
import { FeaturedProducts } from './shelves/FeaturedProducts';
import { HomePaymentShortcuts } from './shortcuts/HomePaymentShortcuts';
import { loadWallet } from './shortcuts/loadWallet';

/** The sections of the home tab, by their keys in the server's layout. */
export const sections = new Map<string, HomeSection>([
  [
    'payment-shortcut',
    { Section: HomePaymentShortcuts, load: loadWallet, isMembersOwn: true, isShortLived: true },
  ],
  ['ads-carousal', { Section: AdBannersList }],
  ['proximity', { Section: HomeProximity }],
  ['services', { Section: HomeServices, load: cases.findService }],
  ['featured-contents', { Section: FeaturedContents, load: cases.getHomeContent }],
  [
    'featured-merchants',
    { Section: FeaturedMerchants, load: cases.loadMerchants, isShortLived: true },
  ],
  ['featured-products', { Section: FeaturedProducts, load: cases.loadProducts }],
  ['featured-gift-cards', { Section: FeaturedGiftCards, load: cases.loadGiftCards }],
]);
