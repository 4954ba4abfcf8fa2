import { defineCase, HomeGQL } from '@/api';
import type { PageAsked } from '@/common-ui';
import type { HeldGiftCardRecord } from '@/domain/gift-cards/giftCardCases';

const {
  GetNumberOfRedeemableLocationsQuery,
  GetListRedeemableLocationsQuery,
  GetGiftCardRedemptionQuery,
} = HomeGQL.FeatureGiftCards;

type Held = Pick<HeldGiftCardRecord, 'idTransaction' | 'isGiftPlim' | 'redeemOption'>;

const named = ({ idTransaction, isGiftPlim, redeemOption }: Held) => ({
  giftCardId: Number(idTransaction) || -1,
  giftCardType: Number(isGiftPlim ?? -1),
  redeemOption: String(redeemOption || 'MY_BUSINESS'),
});

/** Whether there are places to look for: a card that is valid abroad has none of its own. */
export const hasLocations = ({ scope }: Pick<HeldGiftCardRecord, 'scope'>) =>
  scope === null || scope === 'LOCAL';

/** The member is at a till, and waits for the code alone. */
export const getNumberOfRedeemableLocations = defineCase(
  'giftCardDetail/getNumberOfRedeemableLocations',
  GetNumberOfRedeemableLocationsQuery,
  { isBackground: true, input: named, takes: ({ result }) => result ?? 0 },
);

type Wanted = Held &
  PageAsked & {
    /** What is near it comes first. */
    latitude?: number;
    longitude?: number;
  };

export const getListRedeemableLocations = defineCase(
  'giftCardDetail/getListRedeemableLocations',
  GetListRedeemableLocationsQuery,
  {
    input: ({ pageIndex, pageSize, latitude = 0, longitude = 0, ...held }: Wanted) => ({
      ...named(held),
      // The server counts them from 0.
      pageIndex: pageIndex - 1,
      pageSize,
      latitude,
      longitude,
    }),
    takes: ({ result }) => result?.data ?? [],
  },
);

/** What a till needs of a gift card: its code, its PIN, and the terms on which it is taken. */
export const getGiftCardRedemption = defineCase(
  'giftCardDetail/getGiftCardRedemption',
  GetGiftCardRedemptionQuery,
);
