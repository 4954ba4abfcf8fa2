import { answerAnyone, answerMembers, type Input } from '../operations';
import { pageOf } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { offersOf } from '../world/holdings';
import { merchantById } from '../world/merchants';
import { toAmount } from '../world/money';

const inAMonth = () => Date.now() + 30 * 86_400_000;

function coupons(world: World, fkUser: unknown) {
  const merchant = merchantById(fkUser);
  return offersOf(merchant).map(({ kind, name, percentOff, voucher }, index) => ({
    idCoupon: merchant.fkUser * 10 + index,
    idCoupons: merchant.fkUser * 10 + index,
    couponName: name,
    merchantName: merchant.name,
    imageUrl: pictureAddress(world, name, 'coupon'),
    couponType: kind,
    percentOff,
    voucherAmount: toAmount(voucher),
    expireDate: inAMonth(),
    fkUser: merchant.fkUser,
    fkPlim: merchant.idPlims,
  }));
}

/** What a tile leads to, by the platform's number for its kind. */
const contents: Partial<Record<number, typeof coupons>> = { 2: coupons };

const contentOf = ({ input, world }: { input: Input; world: World }) =>
  pageOf<object>(contents[Number(input.linqoType)]?.(world, input.fkUser) ?? [], input);

answerMembers({ getLinqoGroupCategory: contentOf });
answerAnyone({ getCategoryDetail: contentOf });
