import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { showError } from '@/api';
import { NavigationService, store } from '@/core';
import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { prefetchImage } from '@/platform/image-cache';
import { getInfoResubmitKyc, getReasonKyc } from '../identityCases';
import { submissionActions } from '../submissionSlice';

/** Why the documents were turned down, and another try with what was sent before. */
export function useResubmitKyc() {
  const navigation = useNavigation();
  const reason = useItemDetail({ threadId: 'kycReason', ask: getReasonKyc, tell: showError });
  useAppear(() => reason.getItem(EGetItemsListStatus.BackgroundRefreshing));
  const [isFetching, setFetching] = useState(false);

  return {
    reason,
    isFetching,
    async resubmit() {
      setFetching(true);
      const outcome = await getInfoResubmitKyc();
      setFetching(false);
      // Who has gone elsewhere meanwhile stays there.
      if (!navigation.isFocused()) return;
      if (outcome.kind !== 'accepted') return showError(outcome);
      const earlier = outcome.result;
      if (!earlier) return;
      store.dispatch(submissionActions.resubmit(earlier));
      // The previews then show them at once.
      for (const address of [earlier.image, earlier.backImage])
        if (address) void prefetchImage(address, true).catch(() => false);
      NavigationService.push('kycBenefitsScreen');
    },
  };
}
