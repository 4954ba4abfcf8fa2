import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { contentTile, story } from '@/api/registries/records/content';
import type { Selected } from '@/api/registry';
import { endsMembership, type Holding } from '@/core';
import type { Person } from '@/domain/connections/person';
import type { Product } from '@/domain/products/product';
import type { MerchantNearby } from '@/domain/merchants/nearbyCases';

/** Leads to a group of a merchant's content, of the kind that its `linqoType` tells. */
export type ContentGroup = Partial<Selected<typeof contentTile>> & {
  readonly subCategory?: readonly ContentGroup[] | ContentGroup | null;
};
export type ServiceRecord = {
  readonly name?: string | null;
  readonly provider?: string | null;
  readonly urlPhoto?: string | null;
  readonly merchantId?: unknown;
};
export type GiftCardMerchant = {
  readonly id?: unknown;
  readonly merchantName?: string | null;
  readonly mediumLogo?: string | null;
  readonly category?: string | null;
};

export type FeaturedStory = Partial<Selected<typeof story>>;

/**
 * What each section showed last, so that the next start shows it at once. A section that was never
 * answered is absent.
 */
export type HomeState = {
  /** Whose weekly specials are shown. */
  defaultMerchant: { fkPlim?: unknown; fkUser?: unknown; selectPlim?: unknown };
  featuredContents?: readonly ContentGroup[];
  featuredMerchants?: readonly MerchantNearby[];
  featuredProducts?: readonly Product[];
  featuredGiftCards?: readonly GiftCardMerchant[];
  proximityBar?: readonly Person[];
  featuredStories?: readonly FeaturedStory[];
  homeServices?: readonly ServiceRecord[];
};

const initialState: HomeState = { defaultMerchant: {} };

const slice = createSlice({
  name: 'homeTab',
  initialState,
  reducers: {
    show: (state, { payload }: PayloadAction<Partial<HomeState>>) => ({
      ...(state as HomeState),
      ...payload,
    }),
  },
  extraReducers: (builder) =>
    // What is for sale is no member's own.
    builder.addMatcher(endsMembership, (state) => {
      const { featuredProducts, featuredGiftCards } = state as HomeState;
      return { ...initialState, featuredProducts, featuredGiftCards };
    }),
});

export const homeSlice = { ...slice, survivesSignOut: true, survivesRestart: true };
export const homeActions = slice.actions;

export type Root = Holding<typeof slice>;
export const shown =
  <Key extends keyof HomeState>(key: Key) =>
  (root: Root) =>
    root.homeTab[key];
