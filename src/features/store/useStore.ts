import { useRouteParams } from '@/core';
import { useItemsList } from '@/common-ui';
import {
  getCampaigns,
  getCategories,
  getInfoMerchant,
  getPromotions,
} from '@/domain/merchants/storeCases';
import { useSelectStoreDetail } from '@/domain/merchants/storeSlice';
import { storeOf } from './knownStore';

const silent = () => undefined;

/** The one record, as a list of it. */
async function askStore(wanted: Parameters<typeof getInfoMerchant>[0]) {
  const outcome = await getInfoMerchant({ ...wanted, isForPage: true });
  return outcome.kind === 'accepted' ? { ...outcome, result: [outcome.result] } : outcome;
}

/**
 * The store that the page was opened for, with its sections, which load side by side. Until the server has
 * told of it, it is what is known from an earlier visit, or from the list that led here.
 */
export function useStore() {
  const opened = useRouteParams<'storeDetailScreen'>();
  const known = storeOf(opened);
  const before = useSelectStoreDetail(known.fkUser);
  const asked = useItemsList({
    ask: askStore,
    isKnown: !!(before ?? known).plimName,
    filters: {
      fkUser: known.fkUser ?? 0,
      idPlims: known.idPlims,
      kzCode: String(opened.kzCode || -1),
      latitude: known.latitude,
      longitude: known.longitude,
    },
  });
  // Whoever comes by a link may know the store by its card alone.
  const storeId = known.fkUser ?? asked.items[0]?.fkUser ?? 0;
  const record = useSelectStoreDetail(storeId);
  const store = { ...(record ?? known), phone: record?.phone || known.phone };

  // A link may name a store together with another one's number: what is shown is this one's own.
  const idPlimMerchant = store.idPlims ?? known.idPlims;
  const ofMerchant = idPlimMerchant ? { idPlimMerchant } : undefined;
  const ofPage = { isKnown: !!store.plimName, tell: silent };
  const campaigns = useItemsList({ ask: getCampaigns, filters: ofMerchant, ...ofPage });
  const promotions = useItemsList({ ask: getPromotions, filters: ofMerchant, ...ofPage });
  const categories = useItemsList({
    ask: getCategories,
    filters: store.idZoneG ? { idKz: store.idZoneG } : undefined,
    ...ofPage,
  });
  const lists = [
    asked,
    ...(ofMerchant ? [campaigns, promotions] : []),
    ...(store.idZoneG ? [categories] : []),
  ];
  /**
   * What nobody has asked for yet may still be, as long as the store itself is on its way. Where that failed,
   * one "Try Again" is enough.
   */
  const progressOf = (list: (typeof lists)[number], isAsked: boolean) => ({
    isWaiting: isAsked ? list.isWaiting : asked.isWaiting,
    retry:
      isAsked && store.plimName && !list.firstLoaded && !list.isWaiting
        ? () => list.reload()
        : undefined,
  });

  return {
    store,
    address: opened.address || store.cityName || '',
    /** What isn't known of it yet may still come. */
    isWaiting: asked.isWaiting,
    campaigns: { campaigns: campaigns.items, ...progressOf(campaigns, !!ofMerchant) },
    categories: { groups: categories.items, ...progressOf(categories, !!store.idZoneG) },
    promotions: { ...promotions, ...progressOf(promotions, !!ofMerchant) },
    // What has never come shows that it is on its way by itself.
    isRefreshing: lists.some((list) => list.firstLoaded && list.manualRefreshing),
    refresh: () => lists.forEach((list) => list.reload()),
  };
}
