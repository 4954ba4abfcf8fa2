import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { playable } from '@/common-ui';
import type { CouponRecord } from '@/domain/coupons/coupon';
import { CampaignCard as PlainCampaignCard, CampaignPlaceholder } from './CampaignCard';

export default { title: 'Shopping/CampaignCard' };

const CampaignCard = playable(PlainCampaignCard, { controls: { state: ['adding', 'added'] } });

const expireDate = '2027-01-31T12:00:00Z';
const cards: [CouponRecord, ('adding' | 'added')?][] = [
  [{ couponName: 'Coffee for two', couponType: 2, percentOff: 15, expireDate }],
  [{ couponName: 'Five dollars off whatever you like', couponType: 4, voucherAmount: 5 }, 'adding'],
  [{ couponName: 'A free treat', campaignType: 5, maxOff: 7.5, expireDate }, 'added'],
  [
    {
      couponName:
        'Two for one on all that was baked this morning, and on all that is left of yesterday',
      couponType: 3,
      expireDate,
    },
  ],
];

export const Campaigns = () => (
  <View style={styles.column}>
    {cards.map(([campaign, state], index) => (
      <CampaignCard
        key={index}
        campaign={campaign}
        state={state}
        onAdd={() => {}}
        testID={`campaign_${index}`}
      />
    ))}
  </View>
);

export const Loading = () => <CampaignPlaceholder />;

const styles = StyleSheet.create({ column: { gap: scaled(8) } });
