import { defineCase, HomeGQL, invoke, StoreDetailGQL } from '@/api';
import type { Given } from '@/api/inputFields';
import type { wantedContent } from '@/api/registries/records/content';
import type { Entry } from '@/api/registry';
import { type AuthRoot, authSelectors, memberId, store } from '@/core';
import { type Root, shown } from '../homeSlice';

/** The group of a tile, and a page of it. */
export type ContentAsked = Given<typeof wantedContent>;
type Contents<Item> = Entry<{ readonly result?: readonly Item[] | null }, ContentAsked>;

/** Guests are told of the same content by another operation. */
const contentCase = <Item>(type: string, forMembers: Contents<Item>, forGuests: Contents<Item>) =>
  defineCase(type, async (asked: ContentAsked): Promise<readonly Item[]> => {
    const isMember = authSelectors.isLoggedIn(store.getState<AuthRoot>());
    return (await invoke(isMember ? forMembers : forGuests, asked)).result ?? [];
  });

const { HomeContent } = HomeGQL;
const { CategoriesQuery } = StoreDetailGQL;

export const getImagesContent = contentCase(
  'homeTab/getImagesContent',
  HomeContent.GetHomeImagesContentQuery,
  CategoriesQuery.GetCategoryDetailImagesQuery,
);
export const getVideosContentDetail = contentCase(
  'homeTab/getVideosContentDetail',
  HomeContent.GetHomeContentVideosQuery,
  CategoriesQuery.GetCategoryDetailVideosQuery,
);
export const getSpecialsList = contentCase(
  'Specials/getSpecialsList',
  HomeContent.GetSpecialsQuery,
  CategoriesQuery.GetCategoryDetailSpecialsQuery,
);
export const getBusinessCardContentDetail = contentCase(
  'homeTab/getBusinessCardContentDetail',
  HomeContent.GetHomeContentBusinessCardQuery,
  HomeContent.GetCategoryDetailBusinessCardQuery,
);

/** This week's offers of the merchant whom the home tab features. */
export const getWeeklySpecialsList = defineCase(
  'WeeklySpecials/getWeeklySpecialsList',
  HomeContent.GetWeeklySpecialQuery,
  {
    input(_given: object) {
      const { fkPlim } = shown('defaultMerchant')(store.getState<Root>());
      return {
        fkPlim: fkPlim == null ? undefined : Number(fkPlim),
        fkUser: memberId(),
        latitude: 0,
        longitude: 0,
        isWeeklySpecial: true,
      };
    },
    takes: ({ result }) => result ?? [],
  },
);
