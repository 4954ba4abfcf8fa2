import { defineCase, showError, WalletGQL } from '@/api';
import { memberId, sessionId } from '@/core';
import { Toast, ToastDurations, toastSuccess } from '@/common-ui';
import { translate } from './texts';

type Offered = {
  /** Of the coupon or special. */
  idSpecial: number;
  type: number;
  /** The merchant who offers it. */
  fkPlim: number;
};

const addSpecialToWallet = defineCase('payment/addSpecialToWallet', WalletGQL.AddSpecialToWallet, {
  counts: 'first',
  input: (offered: Offered) => ({
    ...offered,
    fkUser: memberId(),
    sessionID: sessionId(),
  }),
  takes({ result }) {
    const said = result?.messages;
    if (said === 'SUCCESS' || said === 'EXIST') return said;
    throw new Error('The answer says neither added nor there already');
  },
});

/** Puts a coupon or a special into the member's wallet, and tells how it went. True if it is new there. */
export async function addToWallet(offered: Offered): Promise<boolean> {
  const outcome = await addSpecialToWallet(offered);
  if (outcome.kind !== 'accepted') showError(outcome);
  else if (outcome.result === 'SUCCESS')
    toastSuccess(translate('storeDetail.addedToWalletSuccess'));
  else
    Toast.globalToast?.show(translate('coupons.addedToWalletExist'), {
      type: 'warning',
      duration: ToastDurations.long,
    });
  return outcome.kind === 'accepted' && outcome.result === 'SUCCESS';
}
