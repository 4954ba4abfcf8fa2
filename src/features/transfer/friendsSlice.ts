import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TransferGQL } from '@/api';
import type { ResultOf } from '@/api/registry';

type Friend = ResultOf<typeof TransferGQL.GetFriendWithCardQuery>[number];

/** What tells one from another. The server's clock doesn't. */
const textOf = (friend: Friend) => JSON.stringify({ ...friend, timeServer: undefined });

/** The member's friends who have a card, as far as their pages have come. */
export const friendsSlice = createSlice({
  name: 'transferMoney',
  initialState: { friendList: [] as readonly Friend[] },
  reducers: {
    setFriendList({ friendList }, { payload }: PayloadAction<{ friendList: readonly Friend[] }>) {
      const all = [...friendList, ...payload.friendList];
      return { friendList: [...new Map(all.map((one) => [textOf(one), one])).values()] };
    },
  },
});

export const { setFriendList } = friendsSlice.actions;
