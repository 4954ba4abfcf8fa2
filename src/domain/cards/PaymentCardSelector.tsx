import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { AppService, scaled, scaledSize, toMoneyString } from '@/core';
import { keyboard } from '@/platform/keyboard';
import { Row } from '@/common-ui/selection/Row';
import { Image } from '@/common-ui/image';
import { Text } from '@/common-ui/text';
import { LightTheme } from '@/common-ui/theme';
import { alpha } from '@/common-ui/theme/alpha';
import { Touchable } from '@/common-ui/touchable';
import { SingleDrawer } from '@/common-ui/drawers/SingleDrawer';
import { translate } from './texts';

export const PAYMENT_METHOD = {
  CREDIT_CARD: 'CREDIT_CARD',
  CASH_CARD: 'CASH_CARD',
  SAND_DOLLAR_CARD: 'SAND_DOLLAR_CARD',
} as const;

type PaymentCard = {
  walletSubsection: string;
  cardNumber?: string;
  paymentMethod?: string;
  brandName?: string;
  last4?: string;
  cardLogo?: string;
  balance?: number;
  currency?: string;
};

const titleOf = ({ brandName = '', last4 = '' }: PaymentCard) => `${brandName} *${last4}`;
const balanceOf = ({ paymentMethod, balance, currency }: PaymentCard) =>
  paymentMethod === PAYMENT_METHOD.CREDIT_CARD
    ? ''
    : toMoneyString(balance, { symbol: currency || AppService.instance.currency });

type PaymentCardItemProps = { item: PaymentCard; isSelected?: boolean; onCardPress?: () => void };

export const PaymentCardItem = ({
  item,
  isSelected = false,
  onCardPress,
}: PaymentCardItemProps) => (
  <Row
    role="radio"
    aria-checked={isSelected}
    leading={<Image source={{ uri: item.cardLogo }} rounded style={styles.logo} />}
    title={titleOf(item)}
    titleVariant="bodyLargeBold"
    subTitle={balanceOf(item)}
    onPress={onCardPress}
    style={[styles.card, isSelected && styles.selected]}
  />
);

type PaymentCardSelectorProps = {
  cardList?: PaymentCard[];
  cardSelected?: PaymentCard | null;
  setCardSelected?: (card: PaymentCard) => void;
  testID?: string;
};

/** The strip of cards that a payment form is paid with, and all of them in a drawer. */
export function PaymentCardSelector({
  cardList = [],
  cardSelected,
  setCardSelected,
  testID = 'payment_card',
}: PaymentCardSelectorProps) {
  const strip = useRef<FlatList<PaymentCard>>(null);
  const [isOpen, setOpen] = useState(false);

  function choose(card: PaymentCard) {
    setCardSelected?.(card);
    keyboard.dismiss();
    const viewOffset = scaled(space[4]);
    strip.current?.scrollToIndex({ index: cardList.indexOf(card), viewOffset, animated: true });
  }

  return (
    <View style={styles.panel}>
      <View style={styles.heading}>
        <Text variants="h6">{translate('drawers.paymentMethod')}</Text>
        {cardList.length > 1 && (
          <Touchable onPress={() => setOpen(true)} reach={12} testID={`${testID}_button_view_all`}>
            <Text variants="body" color={colors.primary} testID={`${testID}_text_view_all`}>
              {translate('viewAll')}
            </Text>
          </Touchable>
        )}
      </View>
      <FlatList
        ref={strip}
        horizontal
        data={cardList}
        keyExtractor={({ walletSubsection }) => walletSubsection}
        renderItem={({ item }) => (
          <PaymentCardItem
            item={item}
            isSelected={!!cardSelected && item.cardNumber === cardSelected.cardNumber}
            onCardPress={() => choose(item)}
          />
        )}
        // The tile isn't laid out yet: it is on the way there.
        onScrollToIndexFailed={({ index, averageItemLength }) =>
          strip.current?.scrollToOffset({ offset: index * averageItemLength, animated: true })
        }
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.strip}
      />
      <SingleDrawer
        visible={isOpen}
        onDismiss={() => setOpen(false)}
        titleVariants="bodyLargeBold"
        data={cardList.map((card) => ({
          card,
          title: titleOf(card),
          subTitle: balanceOf(card),
          image: { source: { uri: card.cardLogo } },
          isSelected: card.walletSubsection === cardSelected?.walletSubsection,
        }))}
        onSelect={({ card }) => choose(card)}
      />
    </View>
  );
}

const { borderWidths, colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  panel: { borderRadius: radius.lg, backgroundColor: colors.background },
  heading: { flexDirection: 'row', justifyContent: 'space-between', padding: scaled(space[4]) },
  strip: {
    gap: scaled(space[3]),
    paddingHorizontal: scaled(space[4]),
    paddingBottom: scaled(space[4]),
  },
  card: {
    gap: scaled(space[3]),
    minWidth: scaledSize.scale(220),
    padding: scaled(space[3]),
    borderWidth: borderWidths.tiny,
    borderRadius: radius.lg,
    borderColor: colors.black12,
  },
  selected: { borderColor: colors.primary, backgroundColor: alpha(colors.primary, 0.04) },
  logo: { width: scaledSize.scale(40), height: scaledSize.scale(40) },
});
