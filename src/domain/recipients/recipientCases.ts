import { BuyGiftCardGQL, defineCase } from '@/api';
import { type AuthRoot, authSelectors, memberId, store } from '@/core';
import type { PageAsked } from '@/common-ui';
import { unturned } from '../connections/person';

type Search = PageAsked & {
  plimName: string;
  /** People, unless something else is said. */
  filter?: Found;
  /** What is near it comes first. */
  latitude?: string;
  longitude?: string;
};

/** Whom a search finds. */
export const Found = { all: 0, people: 1, business: 2 } as const;
export type Found = (typeof Found)[keyof typeof Found];

const withPlainName = <One extends { readonly name: string | null }>(one: One): One => ({
  ...one,
  name: unturned(one.name),
});

/** People and businesses of the platform, by name. */
export const searchRecipients = defineCase(
  'recipient/search',
  BuyGiftCardGQL.GetSearchPeopleAndbusinessPlimLinqoByName,
  {
    isCheckSessionLogin: false,
    input: ({ filter = Found.people, latitude = '0', longitude = '0', ...search }: Search) => ({
      ...search,
      filter,
      latitude,
      longitude,
      fkUser: memberId(),
      activePlim: Number(
        authSelectors.getAccountInformation(store.getState<AuthRoot>())?.fkPlim ?? -1,
      ),
      // Near or far, of any kind.
      radius: 11,
      categoryType: -1,
    }),
    takes: ({ result }) => result?.map(withPlainName) ?? [],
  },
);

/** The friends of a member. */
export const getRecipientList = defineCase(
  'recipient/getRecipientList',
  BuyGiftCardGQL.GetRecipientList,
  {
    isCheckSessionLogin: false,
    takes: ({ result }) => result?.map(withPlainName) ?? [],
  },
);

/** Those whom the member can buy a gift card for, without a search among everybody. */
export const searchFriends = ({ plimName, ...page }: PageAsked & { plimName: string }) =>
  getRecipientList({ ...page, keyword: plimName, fkUser: memberId(), fkFriend: 0, fkPlim: 0 });
