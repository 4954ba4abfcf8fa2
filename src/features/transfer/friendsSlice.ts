import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { TransferGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { recordText } from '@/core';

type Friend = ResultOf<typeof TransferGQL.GetFriendWithCardQuery>[number];

/** The member's friends who have a card, as far as their pages have come. */
export const friendsSlice = createSlice({
  name: 'transferMoney',
  initialState: { friendList: [] as readonly Friend[] },
  reducers: {
    setFriendList(state, { payload }: PayloadAction<{ friendList: readonly Friend[] }>) {
      const all = [...(original(state)?.friendList ?? []), ...payload.friendList];
      return { friendList: [...new Map(all.map((one) => [recordText(one), one])).values()] };
    },
  },
});

export const { setFriendList } = friendsSlice.actions;
