import { defineCase, HomeGQL, StoreDetailGQL } from '@/api';
import { type AuthRoot, authSelectors, store } from '@/core';
import { contentCase } from '@/domain/merchants/contentCase';
import { type Root, shown } from '../homeSlice';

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
      const root = store.getState<Root & AuthRoot>();
      const { fkPlim } = shown('defaultMerchant')(root);
      return {
        fkPlim: fkPlim == null ? undefined : Number(fkPlim),
        fkUser: authSelectors.getAccountInformation(root)?.idUsers,
        latitude: 0,
        longitude: 0,
        isWeeklySpecial: true,
      };
    },
    takes: ({ result }) => result ?? [],
  },
);
