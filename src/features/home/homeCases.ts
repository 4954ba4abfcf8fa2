import { defineCase, HomeGQL, invoke } from '@/api';
import { AppConfig, type AuthRoot, authSelectors, store } from '@/core';
import { HomeContentTypeEnum } from '@/domain/merchants/contentKinds';
import { findMerchants } from '@/domain/merchants/nearbyCases';
import { featuredProducts } from '@/domain/products/productCases';
import { parserTranslateServices } from '@/domain/services/homeServices';
import { type ContentGroup, homeActions, type HomeState } from './homeSlice';

const show = (sections: Partial<HomeState>) => void store.dispatch(homeActions.show(sections));
const root = () => store.getState<AuthRoot>();

/** The platform's own word for a place that nobody was asked for. */
const nowhere = { latitude: 0, longitude: 0 };

/** The tenant's own content. Members and guests are each told theirs. */
export const getHomeContent = defineCase(
  'homeTab/getHomeContent',
  async () => {
    const { GetHomeContentQuery, GetFeatureContentByAnonymousQuery } = HomeGQL.HomeContent;
    const isMember = authSelectors.isLoggedIn(root());
    const { result } = await invoke(
      isMember ? GetHomeContentQuery : GetFeatureContentByAnonymousQuery,
      nowhere,
    );
    return result?.[0];
  },
  {
    applies(zone) {
      if (!zone) return show({ featuredContents: [] });
      const { fkPlim, fkUser, selectPlim, listLinqoCatgory } = zone;
      show({
        defaultMerchant: { fkPlim, fkUser, selectPlim },
        featuredContents: (listLinqoCatgory ?? []) as readonly ContentGroup[],
      });
    },
  },
);

export const isWeeklySpecial = ({ linqoType }: ContentGroup) =>
  linqoType === HomeContentTypeEnum.GROUP_WEEKLY_SPECIAL;

/** The services that the member can open from the home tab. */
export const findService = defineCase(
  'home/service/findAccountBalance',
  HomeGQL.Services.GetServicesQuery,
  {
    takes: ({ result }) => parserTranslateServices([...(result ?? [])]),
    applies: (homeServices) => show({ homeServices }),
  },
);

/** Merchants that sell gift cards online, page by page. */
export const getMerchantGiftCard = defineCase(
  'homeTab/getMerchantGiftCard',
  HomeGQL.FeatureGiftCards.GetFeatureGiftCardsQuery,
  {
    takes: ({ result }) => ({
      items: result?.data ?? [],
      totalItems: result?.total,
      totalPages: result?.totalPages,
    }),
  },
);

export async function loadMerchants() {
  const page = { pageIndex: 1, pageSize: 10 };
  const found = await findMerchants({ ...nowhere, ...page, radius: 10, categoryId: -1 });
  if (found.kind === 'accepted') show({ featuredMerchants: found.result });
}

export async function loadProducts() {
  const country = authSelectors.getAccountInformation(root())?.locale?.alpha2Code;
  const found = await featuredProducts({
    sortField: 'DISCOUNT',
    sortDirection: 'DESC',
    page: 1,
    perPage: 12,
    categories: '',
    alpha2Code: country || AppConfig.DEFAULT_ALPHA2CODE,
  });
  if (found.kind === 'accepted') show({ featuredProducts: found.result.items });
}

export async function loadGiftCards() {
  const page = { pageIndex: 1, pageSize: 12 };
  const found = await getMerchantGiftCard({ ...page, categoryId: -1, keyword: '' });
  if (found.kind === 'accepted') show({ featuredGiftCards: found.result.items });
}
