import { useState } from 'react';
import { type Outcome, showError, statusCodeOf } from '@/api';
import { useIsMounted, useLatest, useOnceDrawn } from '@/common-ui';
import { checkApplyCouponForUser, getCouponInMerchantByCouponCode } from './discountCases';
import { type CouponRecord, CouponType } from '@/domain/coupons/coupon';
import { hasCoupon } from '@/domain/paying/amounts';
import { translate } from './texts';

type Options = {
  /** Where, and for what, the coupon is to be used. */
  buying: { merchantId: number; idProducts: string };
  selectedCoupon?: CouponRecord | null;
  visible: boolean;
  /** Those that can be used by now, once they are known. */
  usable?: readonly CouponRecord[];
  onFound: (coupon: CouponRecord) => void;
  onSuccess?: (coupon?: CouponRecord) => void;
  onDismiss?: () => void;
};

const isSame = (one?: CouponRecord | null, other?: CouponRecord | null) =>
  one?.idCoupon === other?.idCoupon;

/** What the server says against a code itself. Any other failure says nothing about it. */
const refusals = {
  coupon_not_found: 'validationMessages.payment007',
  coupon_redeem_reach_limit: 'validationMessages.payment005',
  coupon_consumer_redeem_reach_limit: 'validationMessages.payment006',
} as const;

function refusalOf(outcome: Outcome<CouponRecord>) {
  if (outcome.kind === 'accepted')
    return hasCoupon(outcome.result) ? undefined : refusals.coupon_not_found;
  return refusals[statusCodeOf(outcome) as keyof typeof refusals] as
    (typeof refusals)[keyof typeof refusals] | undefined;
}

/** The choice of at most one coupon, from a list or by its code. */
export function useCouponChoice(options: Options) {
  const { buying, visible, usable, onFound, onSuccess, onDismiss } = options;
  const [committed] = useState(options.selectedCoupon ?? undefined);
  const [picked, setPicked] = useState(committed);
  const isGone = !!usable && !usable.some((coupon) => isSame(coupon, picked));
  const chosen = isGone ? undefined : picked;
  const [code, setCode] = useState('');
  const [codeError, setCodeError] = useState('');
  const [isFinding, setFinding] = useState(false);
  const [isChecking, setChecking] = useState(false);
  const isMounted = useIsMounted();

  /** Who has closed the drawer meanwhile has chosen nothing. */
  const report = useLatest((coupon: CouponRecord | undefined) => {
    if (!visible || !isMounted()) return;
    onSuccess?.(coupon);
    onDismiss?.();
  });

  const hear = useLatest((asked: string, outcome: Outcome<CouponRecord>) => {
    setFinding(false);
    if (asked !== code || !visible) return;
    const refusal = refusalOf(outcome);
    if (refusal) return setCodeError(translate(refusal));
    if (outcome.kind !== 'accepted') return showError(outcome);
    // By its code it can be found again.
    const coupon = { ...outcome.result, couponCode: outcome.result.couponCode || asked };
    onFound(coupon);
    setPicked(coupon);
    report(coupon);
  });

  return {
    committed,
    chosen,
    code,
    codeError,
    isFinding,
    isChecking,
    canApply: visible && !isSame(chosen, committed) && !isChecking,
    type(text: string) {
      setCode(text);
      setCodeError('');
    },
    toggle(coupon: CouponRecord) {
      setCodeError('');
      setPicked(isSame(coupon, chosen) ? undefined : coupon);
    },
    find: useOnceDrawn(async () => {
      if (!code || codeError || isFinding) return;
      setFinding(true);
      hear(code, await getCouponInMerchantByCouponCode({ ...buying, couponCode: code }));
    }),
    apply: useOnceDrawn(async () => {
      if (!chosen || chosen.couponType === CouponType.CampaignTypeFreeStuff) return report(chosen);
      setChecking(true);
      const outcome = await checkApplyCouponForUser(chosen);
      setChecking(false);
      if (outcome.kind === 'accepted') report(chosen);
      else if (isMounted()) showError(outcome);
    }),
  };
}
