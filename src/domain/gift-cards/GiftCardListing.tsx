import { StyleSheet } from 'react-native';
import { NavigationService, scaled, translate } from '@/core';
import { LightTheme, VerticalList, type VerticalListProps } from '@/common-ui';
import { GiftCardsItemSkeletonWithMemo } from './GiftCardFrame';
import { GiftCardsItemWithMemo } from './GiftCardsItem';
import { fromGiftCardModelToGiftCardsItemViewModel, type GiftCardModel } from './giftCardWords';

type GiftCardListingProps = Omit<VerticalListProps<GiftCardModel>, 'renderItem'> & {
  /** What a touch does, where it doesn't open the gift card. */
  onPress?: (giftCard: GiftCardModel) => void;
  testID: string;
};

const open = (giftCard: GiftCardModel) =>
  NavigationService.navigate('giftCardInfoScreen', { giftCard });

/** Gift cards that are for sale. A touch on one leads to its purchase. */
export const GiftCardListing = ({
  onPress = open,
  contentContainerStyle,
  testID,
  ...list
}: GiftCardListingProps) => (
  <VerticalList
    {...list}
    contentContainerStyle={[styles.content, contentContainerStyle]}
    renderItem={({ item, index }) => (
      <GiftCardsItemWithMemo
        {...fromGiftCardModelToGiftCardsItemViewModel(item)}
        item={item}
        onPress={onPress}
        testID={`${testID}_${index}`}
      />
    )}
    renderSkeleton={() => <GiftCardsItemSkeletonWithMemo />}
    extensionProps={{ emptyString: translate('noResultsFound') }}
    style={styles.list}
    testID={testID}
  />
);

const styles = StyleSheet.create({
  list: { backgroundColor: LightTheme.colors.gray },
  // The first one's ribbons reach above it.
  content: { paddingTop: scaled(LightTheme.space[3]) },
});
