import { defineCase, HomeGQL, invoke, type Outcome } from '@/api';
import {
  AppConfig,
  type AuthRoot,
  authSelectors,
  convertToNumberSafely,
  memberId,
  sessionId,
  store,
} from '@/core';
import type { Person } from '@/domain/connections/person';
import type { ContentGroup } from '@/domain/merchants/contentGroups';
import { findMerchants } from '@/domain/merchants/nearbyCases';
import type { Post } from '@/domain/merchants/post';
import { featuredProducts } from '@/domain/products/productCases';
import { parserTranslateServices } from '@/domain/services/homeServices';
import { homeActions, type HomeState } from './homeSlice';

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
    counts: 'latest',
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

/** The services that the member can open from the home tab. */
export const findService = defineCase(
  'home/service/findAccountBalance',
  HomeGQL.Services.GetServicesQuery,
  {
    counts: 'latest',
    takes: ({ result }) => parserTranslateServices([...(result ?? [])]),
    applies: (homeServices) => show({ homeServices }),
  },
);

/** Merchants that sell gift cards online, page by page. */
export const getMerchantGiftCard = defineCase(
  'homeTab/getMerchantGiftCard',
  HomeGQL.FeatureGiftCards.GetFeatureGiftCardsQuery,
  { takes: ({ result }) => result?.data ?? [] },
);

type PageAsked = { pageIndex: number; pageSize: number };

export const askMerchants = (page: PageAsked) =>
  findMerchants({ ...nowhere, ...page, radius: 10, categoryId: -1 });

/** Those that are reduced most come first. The whole list is the Bahamas', whoever reads it. */
export const askProducts = ({ pageIndex, pageSize }: PageAsked, alpha2Code = 'BS') =>
  featuredProducts({
    sortField: 'DISCOUNT',
    sortDirection: 'DESC',
    page: pageIndex,
    perPage: pageSize,
    categories: '',
    alpha2Code,
  });

export const askGiftCards = (page: PageAsked) =>
  getMerchantGiftCard({ ...page, categoryId: -1, keyword: '' });

/** People and businesses near the member. */
export const getListProximity = defineCase(
  'homeTab/getListProximity',
  HomeGQL.ProximityBar.GetHomeProximityBarQuery,
  {
    input: (page: PageAsked) => ({
      ...page,
      activePlim: convertToNumberSafely(authSelectors.getAccountInformation(root())?.fkPlim),
      fkUser: memberId(),
      plimName: '',
      filter: 1,
      radius: 10,
      latitude: '0',
      longitude: '0',
    }),
    takes: ({ result }): readonly Person[] => result ?? [],
    applies(proximityBar, { pageIndex }) {
      if (pageIndex === 1) show({ proximityBar });
    },
  },
);

/** What members and merchants near the member's home have to tell. */
export const getStory = defineCase(
  'homeTab/getStory',
  HomeGQL.FeatureStories.GetFeatureStoriesQuery,
  {
    input(page: PageAsked) {
      const account = authSelectors.getAccountInformation(root());
      return {
        ...page,
        fkUser: memberId(),
        countryName: account?.locale?.country ?? '',
        cityname: account?.city ?? '',
        state: account?.island ?? '',
        zipcode: '',
        sessionID: sessionId(),
        latitude: '0',
        longitude: '0',
      };
    },
    takes: ({ result }): readonly Post[] => result ?? [],
    applies(featuredStories, { pageIndex }) {
      if (pageIndex === 1) show({ featuredStories });
    },
  },
);

const newest: { [Key in keyof HomeState]?: object } = {};

/** Keeps what a section shows from now on, unless it was asked for again meanwhile. */
async function loadInto<Key extends keyof HomeState>(
  key: Key,
  asked: Promise<Outcome<HomeState[Key]>>,
) {
  newest[key] = asked;
  const outcome = await asked;
  if (outcome.kind === 'accepted' && newest[key] === asked) show({ [key]: outcome.result });
  return outcome;
}

/** As many as two rows of a shelf hold. */
const onShelf = { pageIndex: 1, pageSize: 12 };

export const loadMerchants = () =>
  loadInto('featuredMerchants', askMerchants({ pageIndex: 1, pageSize: 10 }));

export function loadProducts() {
  const country = authSelectors.getAccountInformation(root())?.locale?.alpha2Code;
  const asked = askProducts(onShelf, country || AppConfig.DEFAULT_ALPHA2CODE);
  return loadInto('featuredProducts', asked);
}

export const loadGiftCards = () => loadInto('featuredGiftCards', askGiftCards(onShelf));
