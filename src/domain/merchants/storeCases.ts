import { defineCase, StoreDetailGQL } from '@/api';
import { memberId, store } from '@/core';
import { storeDetailActions, type StoreInfo } from './storeSlice';

type Place = { latitude?: number | null; longitude?: number | null };
type StoreWanted = Place & {
  /** The merchant. */
  fkUser: number;
  idPlims?: number | null;
  kzCode?: string | null;
  /** Asks for its page, which tells no more than it knows. */
  isForPage?: boolean;
};

/** The store as the server knows it now. It is kept for the next time. */
export const getInfoMerchant = defineCase(
  'storeDetail/storeDetail/getInfoMerchant',
  StoreDetailGQL.GetInfoMerchantQuery,
  {
    input: ({ fkUser, idPlims, kzCode, latitude, longitude, isForPage }: StoreWanted) => ({
      fkUser,
      idUser: isForPage ? undefined : fkUser,
      idPlimMerchant: idPlims,
      kzCode,
      // Elsewhere the server has words of its own for a place that isn't known.
      latitude: latitude ?? (isForPage ? undefined : -1),
      longitude: longitude ?? (isForPage ? undefined : -1),
    }),
    takes: ({ result }): StoreInfo => result ?? {},
    applies: (storeDetail) =>
      void store.dispatch(
        storeDetailActions.setStoreDetail({ storeId: storeDetail.fkUser, storeDetail }),
      ),
  },
);

type OfMerchant = { idPlimMerchant: number };

/** The coupons and specials that a store gives out, for members and guests. */
export const getCampaigns = defineCase(
  'storeDetail/storeDetail/getCampaigns',
  StoreDetailGQL.GetCampaignsQuery,
  {
    input: ({ idPlimMerchant }: OfMerchant) => ({
      displayLevel: 2,
      fkUser: memberId(),
      idPlimMerchant,
    }),
    takes: ({ result }) => result ?? [],
  },
);

/** A page of what a store has posted. */
export const getPromotions = defineCase(
  'storeDetail/storeDetail/getPromotions',
  StoreDetailGQL.GetPromotions,
  {
    input: (asked: OfMerchant & { pageIndex: number; pageSize: number }) => ({
      ...asked,
      fkUser: Math.max(memberId(), 0),
    }),
    takes: ({ result }) => result ?? [],
  },
);

/** The groups that a store sorts its content into. `idKz` is the store's zone. */
export const getCategories = defineCase(
  'storeDetail/storeDetail/getCategories',
  StoreDetailGQL.CategoriesQuery.GetLinqoCategoriesQuery,
  {
    input: ({ idKz }: { idKz: number }) => ({ idKz }),
    takes: ({ result }) => result ?? [],
  },
);

export const getProductListByMerchant = defineCase(
  'storeDetail/storeDetail/getProductListByMerchant',
  StoreDetailGQL.GetProductListByMerchant,
  { takes: ({ result }) => result ?? [] },
);
