import { useState, useSyncExternalStore } from 'react';
import { changed, showError } from '@/api';
import { confirmAndRun, NavigationService, translate as common, useRouteParams } from '@/core';
import { toastDanger, toastSuccess, useItemDetail, useWhenInFront } from '@/common-ui';
import { translate } from '../texts';
import { getDetailWristBand } from '../wristbandCases';
import { senderOf } from './senderOf';
import { type Settings } from './settings';
import { unlinkForGood } from './unlinkForGood';

/** A wristband's record with what the member has just set, and the ways to set more. */
export function useWristband() {
  const { bandId } = useRouteParams<'nfcDeviceDetailScreen'>();
  const detail = useItemDetail({
    ask: () => getDetailWristBand({ bandId }),
    renewOn: ['return'],
  });
  const [sender] = useState(() => senderOf(bandId, detail.changeItem));
  const wanted = useSyncExternalStore(sender.wanted.subscribe, sender.wanted.get);

  const whenInFront = useWhenInFront();

  async function onUnlink() {
    const outcome = await confirmAndRun(
      {
        message: translate('wallet.nfcDetail.popupMessage'),
        cancelButton: { text: common('cancel') },
        confirmButton: { text: common('yes') },
      },
      () => unlinkForGood({ bandId }),
    );
    if (outcome?.kind === 'accepted') {
      sender.stop();
      toastSuccess(translate('wallet.nfcDetail.unlinkSuccess'));
      whenInFront(NavigationService.goBack);
    } else if (outcome?.kind === 'refused') toastDanger(translate('wallet.nfcDetail.unlinkError'));
    else if (outcome) showError(outcome);
    if (outcome) changed('refreshNfcDevicesList');
  }

  return {
    detail: { ...detail, item: detail.item && { ...detail.item, ...wanted } },
    setActive: (isOn: boolean) => sender.setOnceAtRest({ status: isOn ? 'ACTIVE' : 'INACTIVE' }),
    setLimit: (change: Partial<Settings>) => sender.setNow(change),
    onUnlink,
  };
}
