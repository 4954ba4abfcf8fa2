import { BuyGiftCardGQL, defineCase } from '@/api';
import { type AuthRoot, authSelectors, memberId, store } from '@/core';
import type { PageAsked } from '@/common-ui';

type Search = PageAsked & { plimName: string };

/** People and businesses of the platform, by name. */
export const searchRecipients = defineCase(
  'recipient/search',
  BuyGiftCardGQL.GetSearchPeopleAndbusinessPlimLinqoByName,
  {
    input: (search: Search) => ({
      ...search,
      fkUser: memberId(),
      activePlim: Number(
        authSelectors.getAccountInformation(store.getState<AuthRoot>())?.fkPlim ?? -1,
      ),
      // Near or far, of any kind.
      radius: 11,
      categoryType: -1,
      latitude: '0',
      longitude: '0',
      filter: 1,
    }),
    takes: ({ result }) => result ?? [],
  },
);
