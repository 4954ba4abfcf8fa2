import { NavigationService, useRouteParams } from '@/core';
import { useItemDetail } from '@/common-ui';
import { getBusinessCardContentDetail } from './contentCases';

/** The card of a merchant: what its tile tells, and over it what the server adds. */
export function useBusinessCard() {
  const { businessCardContent: tile } = useRouteParams<'businessCardScreen'>();
  const card = useItemDetail({
    renewOn: ['return'],
    async ask() {
      const owner = tile.idPlims ?? 0;
      const outcome = await getBusinessCardContentDetail({
        fkUser: owner,
        activePlim: owner,
        groupID: tile.groupID,
        linqoType: tile.linqoType ?? 0,
        linqogroup: tile.linqogroup,
        pageIndex: 1,
        pageSize: 20,
      });
      if (outcome.kind !== 'accepted') return outcome;
      const result: Partial<(typeof outcome.result)[number]> = outcome.result[0] ?? {};
      return { ...outcome, result };
    },
  });

  const { plimName, nameCate, cityName, phone, imageMedium, icons } = card.item ?? {};
  const icon = String((icons === undefined ? tile.imageUrl : icons) ?? '') || undefined;
  const goToStoreDetail = () =>
    NavigationService.navigateWithoutAuthentication('storeDetailScreen', {
      fkUser: tile.fkUser,
      idPlims: tile.idPlims,
      kzCode: card.item?.kzCode,
      latitude: card.item?.latitude,
      longitude: card.item?.longitude,
      address: cityName,
      phone,
      plimName,
      kzImg: icon,
    });
  return {
    isToCome: !card.item,
    retry: card.isWaiting ? undefined : () => card.getItem(),
    plimName,
    /** Of the way to the store, also where nobody has told what that is called. */
    label: plimName || (tile.name ?? undefined),
    nameCate,
    cityName,
    phone,
    picture: imageMedium ?? undefined,
    icon,
    goToStoreDetail,
  };
}
