import { useState } from 'react';
import { StyleSheet } from 'react-native';
import isDeepEqual from 'fast-deep-equal';
import { convertToNumberSafely, scaled } from '@/core';
import {
  LightTheme,
  Toast,
  ToastDurations,
  useOnceDrawn,
  VerticalList,
  type VerticalListProps,
} from '@/common-ui';
import type { GiftCardSelection } from './discounts';
import {
  fromScanQRGiftCardBaseInfoToGiftCardsItemViewModel,
  type ScanQRGiftCardBaseInfo,
} from '@/domain/gift-cards/giftCardWords';
import { DiscountButton } from './DiscountScreen';
import type { GiftCardDrawerProps } from './GiftCardDrawer';
import { GiftCardsItemSkeletonWithMemo } from '@/domain/gift-cards/GiftCardFrame';
import { GiftCardsItemWithMemo } from '@/domain/gift-cards/GiftCardsItem';
import { translate } from './texts';
import { giftCardId, leftOf, usableGiftCards } from './usable';

const valueOf = (giftCards: GiftCardSelection) =>
  Object.values(giftCards).reduce((sum, card) => sum + convertToNumberSafely(card.cert_value), 0);

type GiftCardChoiceProps = Omit<GiftCardDrawerProps, 'merchantId' | 'topBarTitle'> & {
  list: NonNullable<VerticalListProps<ScanQRGiftCardBaseInfo>['list']>;
};

/** What the gift card drawer holds: drawn anew each time it opens, it starts with those in use. */
export function GiftCardChoice({
  visible,
  list,
  totalAmount,
  onSuccess,
  onDismiss,
  ...given
}: GiftCardChoiceProps) {
  const [committed] = useState(given.selectedGiftCards);
  const [picked, setPicked] = useState(committed);
  // Money may have moved since.
  const chosen = list.firstLoaded ? leftOf(picked, list.items) : picked;
  const [mostValue] = useState(valueOf(committed) + totalAmount);

  function toggle(card: ScanQRGiftCardBaseInfo) {
    const id = giftCardId(card);
    if (id in chosen || valueOf(chosen) < mostValue)
      return setPicked(({ [id]: before, ...rest }) => (before ? rest : { ...rest, [id]: card }));
    Toast.globalToast?.show(translate('payment.paymentConfirm.msgUnableSelectGiftCard'), {
      type: 'normal',
      duration: ToastDurations.long,
    });
  }
  const redeem = useOnceDrawn(() => {
    onSuccess?.(chosen);
    onDismiss?.();
  });

  return (
    <>
      <VerticalList
        list={{ ...list, items: usableGiftCards(list.items, committed) }}
        extraData={chosen}
        keyExtractor={giftCardId}
        renderItem={({ item, index }) => (
          <GiftCardsItemWithMemo
            {...fromScanQRGiftCardBaseInfoToGiftCardsItemViewModel(item)}
            item={item}
            onPress={toggle}
            visibleCheckBox
            checked={giftCardId(item) in chosen}
            testID={`gift_card_item_${index}`}
          />
        )}
        renderSkeleton={() => <GiftCardsItemSkeletonWithMemo />}
        skeletonCount={5}
        extensionProps={{ emptyString: translate('payment.paymentConfirm.noGiftCardFound') }}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
      <DiscountButton
        text={translate('payment.paymentConfirm.btnRedeem')}
        disabled={!visible || isDeepEqual(chosen, committed)}
        onPress={redeem}
        testID="gift_card_confirm"
      />
    </>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray },
  rows: { paddingTop: scaled(space[3]) },
});
