import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, translate } from '@/core';
import { LightTheme, VerticalList } from '@/common-ui';
import { CardItem } from './CardItem';
import type { CardRecord } from './cardRecord';
import { CardSkeletonItem } from './CardSkeletonItem';
import { AccountType, type InteractionType } from './vocabulary';

type CardItemListProps = Pick<
  ComponentProps<typeof VerticalList<CardRecord>>,
  'ListFooterComponent' | 'ListEmptyComponent' | 'skeletonCount' | 'testIDs'
> & {
  /** What `useCardList` gives. */
  list: NonNullable<ComponentProps<typeof VerticalList<CardRecord>>['list']>;
  interactionType?: InteractionType;
  /** The card that is loaded from the chosen one, or that a withdrawal to it leaves. */
  targetCard?: CardRecord;
  disabled?: boolean;
  testID: string;
};

/** Money is never loaded from a card's own kind; without a target, the cash card is loaded. */
export const sourcesFor = (
  cards: CardRecord[],
  target: CardRecord = { accountType: AccountType.DEFAULT_CASH_CARD },
) => cards.filter(({ accountType }) => accountType !== target.accountType);

/** Cards by their faces, one below the other. */
export const CardItemList = ({
  list,
  interactionType = 'load',
  targetCard,
  disabled,
  testID,
  ...rest
}: CardItemListProps) => (
  <VerticalList
    skeletonCount={4}
    {...rest}
    list={
      interactionType === 'load' ? { ...list, items: sourcesFor(list.items, targetCard) } : list
    }
    keyExtractor={(card, index) => card.tokenValue ?? String(index)}
    renderItem={({ item, index }) => (
      <View style={styles.item}>
        <CardItem
          card={item}
          interactionType={interactionType}
          targetCard={targetCard}
          disabled={disabled}
          testID={`${testID}_item_${index}`}
        />
      </View>
    )}
    renderSkeleton={skeleton}
    extensionProps={{ emptyString: translate('noCardFound') }}
    style={styles.list}
    contentContainerStyle={styles.content}
  />
);

const skeleton = () => (
  <View style={styles.item}>
    <CardSkeletonItem />
  </View>
);

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray },
  content: { padding: scaled(space[4]) },
  // With the list's own gap it's as much as there is at the sides.
  item: { paddingBottom: scaled(space[2]) },
});
