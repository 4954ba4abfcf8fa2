import { memo } from 'react';
import { CouponItem } from '@/domain/coupons/CouponItem';
import { type Asset, moneyIn, type SubPack } from '../pack';

type AssetItemProps = { asset: Asset; currency?: SubPack['currency']; testID: string };

const papers: Partial<Record<string, 'coupon' | 'ticket' | 'plain'>> = {
  GIFT_PLIM: 'plain',
  TICKET: 'ticket',
};

/** A gift card, a ticket or a coupon, as it lies in a pack. */
export const AssetItem = memo(function AssetItem({ asset, currency, testID }: AssetItemProps) {
  const { assetType, assetName, thumbnailUrl, price } = asset;
  const paper = papers[assetType ?? ''] ?? 'coupon';
  return (
    <CouponItem
      data={{ ...asset, offerDetail: undefined, couponName: assetName, imageUrl: thumbnailUrl }}
      paper={paper}
      value={paper === 'coupon' ? undefined : moneyIn(currency, price)}
      testID={testID}
    />
  );
});
