import { ScrollView, StyleSheet } from 'react-native';
import { ArrayUtils, scaled } from '@/core';
import { busy, LightTheme, ToCome } from '@/common-ui';
import type { CouponRecord } from '@/domain/coupons/coupon';
import { CampaignCard, CampaignPlaceholder, cardWidth } from './CampaignCard';
import { campaignId, type useAdding } from './useAdding';

type CampaignsProps = {
  campaigns: CouponRecord[];
  isWaiting: boolean;
  /** They couldn't be told. */
  retry?: () => void;
  adding: ReturnType<typeof useAdding>;
};

/** The store's coupons and specials, side by side; without any there is no such row. */
export const Campaigns = ({ campaigns, isWaiting, retry, adding }: CampaignsProps) =>
  (isWaiting || !!retry || !!campaigns.length) && (
    <ToCome retry={retry}>
      <ScrollView
        horizontal
        scrollEnabled={!isWaiting}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        decelerationRate="fast"
        snapToInterval={cardWidth + gap}
        contentContainerStyle={styles.cards}
        {...busy(isWaiting)}
        testID="store_campaigns"
      >
        {isWaiting || retry
          ? ArrayUtils.fillIndex(3).map((index) => <CampaignPlaceholder key={index} />)
          : campaigns.map((campaign, index) => (
              <CampaignCard
                key={`${campaignId(campaign)} ${index}`}
                campaign={campaign}
                state={adding.stateOf(campaign)}
                onAdd={() => void adding.add(campaign)}
                testID={`store_campaign_${index}`}
              />
            ))}
      </ScrollView>
    </ToCome>
  );

const { space } = LightTheme;
const gap = scaled(space[2]);

const styles = StyleSheet.create({
  cards: { gap, paddingHorizontal: scaled(space[4]), paddingBottom: scaled(space[5]) },
});
