import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, useItemsList, VerticalList } from '@/common-ui';
import { translate } from '../texts';
import { getLoyaltyCards } from './loyaltyCases';
import { LoyaltyCardItem, LoyaltyCardItemSkeleton } from './LoyaltyCardItem';

const testID = 'LoyaltyCardsScreen';

/** The stamp and punch cards that the member holds with merchants. */
export default function LoyaltyCardsTab() {
  const list = useItemsList({
    ask: getLoyaltyCards,
    idOf: ({ idCampaignSpecail }) => idCampaignSpecail,
    filters: {},
    renewOn: ['return', 'refreshPunchCardList'],
  });
  return (
    <VerticalList
      list={list}
      keyExtractor={({ idCampaignSpecail }, index) => String(idCampaignSpecail ?? index)}
      renderItem={({ item }) => <LoyaltyCardItem card={item} testID={`${testID}_cardItem`} />}
      renderSkeleton={() => <LoyaltyCardItemSkeleton />}
      skeletonCount={4}
      extensionProps={{ emptyString: translate('loyaltyCards.noCardsFound') }}
      style={styles.list}
      contentContainerStyle={styles.rows}
      testID={`${testID}_container`}
      testIDs={{ skeleton: `${testID}_skeleton`, loadingMore: `${testID}_loadingMoreIndicator` }}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: LightTheme.colors.gray },
  rows: { paddingTop: scaled(LightTheme.space[4]) },
});
