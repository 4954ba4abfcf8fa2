import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled } from '@/core';
import { useItemsList, VerticalList } from '@/common-ui';
import { getGiftCardsList } from '../rewardCases';
import { translate } from '../texts';
import { GiftCardItem, GiftCardItemSkeleton, type RewardGiftCard } from './GiftCardItem';

/** It is bought like any other, which goes by other names there. */
function open(giftCard: RewardGiftCard) {
  if (!giftCard.idGiftItem) return;
  NavigationService.navigate('giftCardInfoScreen', {
    giftCard: {
      ...giftCard,
      idGiftPlim: giftCard.idGiftItem,
      nameGiftCard: giftCard.displayName,
      imageGiftCard: giftCard.imgThumbnail,
      storeDiscount: giftCard.discount,
    },
  });
}

/** The gift cards that points can buy. */
export default function GiftCardsTab() {
  const list = useItemsList({ ask: getGiftCardsList, filters: { pageSize: 20 } });
  return (
    <VerticalList
      list={list}
      numColumns={2}
      keyExtractor={({ idGiftItem }, index) => String(idGiftItem ?? index)}
      renderItem={({ item, index }) => (
        <View style={styles.cell}>
          <GiftCardItem giftCard={item} onPress={open} testID={`reward_gift_card_${index}`} />
        </View>
      )}
      renderSkeleton={() => (
        <View style={styles.cell}>
          <GiftCardItemSkeleton />
        </View>
      )}
      skeletonCount={6}
      extensionProps={{ emptyString: translate('noResultsFound') }}
      contentContainerStyle={styles.rows}
      testID="reward_gift_cards"
    />
  );
}

const styles = StyleSheet.create({
  rows: { padding: scaled(10) },
  cell: { alignItems: 'center', paddingVertical: scaled(8) },
});
