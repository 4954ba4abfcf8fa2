import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { endsMembership, type Holding, renewed } from '@/core';
import type { Person } from '@/domain/connections/person';
import type { ContentGroup } from '@/domain/merchants/contentGroups';
import type { MerchantNearby } from '@/domain/merchants/nearbyCases';
import type { Post } from '@/domain/merchants/post';
import type { Product } from '@/domain/products/product';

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
  featuredStories?: readonly Post[];
  homeServices?: readonly ServiceRecord[];
};

const initialState: HomeState = { defaultMerchant: {} };

const slice = createSlice({
  name: 'homeTab',
  initialState,
  reducers: {
    show(state, { payload }: PayloadAction<Partial<HomeState>>) {
      const known = original(state) as HomeState;
      for (const [key, told] of Object.entries(payload))
        Object.assign(state, { [key]: renewed(known[key as keyof HomeState], told) });
    },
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
