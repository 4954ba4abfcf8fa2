import { useState } from 'react';
import { showError } from '@/api';
import { NavigationService, useRouteParams } from '@/core';
import { useAppear } from '@/common-ui';
import { getBusinessCardContentDetail } from './contentCases';

type Outcome = Awaited<ReturnType<typeof getBusinessCardContentDetail>>;
type Detail = Extract<Outcome, { kind: 'accepted' }>['result'][number];

/** The card of a merchant: what its tile tells, and over it what the server adds. */
export function useBusinessCard() {
  const { businessCardContent: tile } = useRouteParams<'businessCardScreen'>();
  const [isLoading, setLoading] = useState(true);
  const [detail, setDetail] = useState<Partial<Detail>>({});

  useAppear(async () => {
    const owner = tile.idPlims ?? 0;
    const outcome = await getBusinessCardContentDetail({
      fkUser: owner,
      activePlim: owner,
      groupID: tile.groupID ?? 0,
      linqoType: tile.linqoType ?? 0,
      linqogroup: tile.linqogroup,
      pageIndex: 1,
      pageSize: 20,
    });
    setLoading(false);
    if (outcome.kind === 'accepted') setDetail(outcome.result[0] ?? {});
    else showError(outcome);
  });

  const { plimName, nameCate, cityName, phone, imageMedium, icons } = detail;
  const icon = String((icons === undefined ? tile.imageUrl : icons) ?? '') || undefined;
  const goToStoreDetail = () =>
    NavigationService.navigateWithoutAuthentication('storeDetailScreen', {
      fkUser: tile.fkUser,
      idPlims: tile.idPlims,
      kzCode: detail.kzCode,
      latitude: detail.latitude,
      longitude: detail.longitude,
      address: cityName,
      phone,
      plimName,
      kzImg: icon,
    });
  return {
    isLoading,
    plimName,
    nameCate,
    cityName,
    phone,
    picture: imageMedium ?? undefined,
    icon,
    goToStoreDetail,
  };
}
