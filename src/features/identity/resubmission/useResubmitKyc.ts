import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { showError } from '@/api';
import { NavigationService, store } from '@/core';
import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { findFirstStep } from '@/domain/identity/ways';
import { prefetchImage } from '@/platform/image-cache';
import { getInfoResubmitKyc, getReasonKyc } from '../identityCases';
import { submissionActions } from '../submissionSlice';

/** Why the documents were turned down, and another try with what was sent before. */
export function useResubmitKyc() {
  const navigation = useNavigation();
  const reason = useItemDetail({ threadId: 'kycReason', ask: getReasonKyc, tell: showError });
  useAppear(() => reason.getItem(EGetItemsListStatus.BackgroundRefreshing));
  const [isFetching, setFetching] = useState(false);

  /** The outside vendor begins anew: only the platform goes on with what was sent before. */
  async function findEarlier() {
    const step = await findFirstStep();
    if (step.kind !== 'accepted') return step;
    if (step.result === 'documentInstructionStep') return getInfoResubmitKyc();
    if (navigation.isFocused()) NavigationService.replace(step.result);
    return { kind: 'overtaken' } as const;
  }

  return {
    reason,
    isFetching,
    async resubmit() {
      setFetching(true);
      const outcome = await findEarlier();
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
