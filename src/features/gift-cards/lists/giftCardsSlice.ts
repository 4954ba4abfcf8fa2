import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GiftCardModel } from '@/domain/gift-cards/giftCardWords';

/** Gift cards that merchants sell, the last hundred that were added. */
export const giftCardsSlice = createSlice({
  name: 'giftCardsByMerchantId',
  initialState: { giftCardsList: [] as readonly GiftCardModel[] },
  reducers: {
    setGiftCardsList: (
      { giftCardsList },
      { payload }: PayloadAction<{ giftCardsList?: readonly GiftCardModel[] }>,
    ) => ({
      giftCardsList: [...giftCardsList, ...(payload.giftCardsList ?? [])].slice(-100),
    }),
  },
});

export const { setGiftCardsList } = giftCardsSlice.actions;
