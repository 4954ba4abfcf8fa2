import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import {
  BottomSheetModal,
  Chevron,
  concatTestID,
  LightTheme,
  type SheetHandle,
  Text,
  Touchable,
  withIconResizeHOC,
} from '@/common-ui';
import type { CardRecord } from './cardRecord';
import { removeCardWithPopup } from './removeCardWithPopup';
import { translate } from './texts';
import { CreditCardStatus } from './vocabulary';
import { WalletItem } from './WalletItem';

const { colors, components, iconSizes, radius, space } = LightTheme;
const { icons } = components;

type CreditCardChipProps = { card: CardRecord; onRemoved?: () => void; testID: string };

/** Says how far a credit card's verification is. One that still waits for it can be removed here. */
export function CreditCardChip({ card, onRemoved, testID }: CreditCardChipProps) {
  const sheet = useRef<SheetHandle>(null);
  const isChosen = useRef(false);
  const hasFailed = card.cardStatus === CreditCardStatus.VERIFY_FAILED;

  const items = [
    {
      key: 'removeCard',
      text: translate('payment.removeCard.title'),
      leadingIcon: {
        iconName: 'trashCartProductItem' as const,
        iconColor: colors.black,
        iconSize: iconSizes[5],
      },
      onItemPress() {
        isChosen.current = true;
      },
    },
  ];
  async function onClosed() {
    if (!isChosen.current) return;
    isChosen.current = false;
    if (await removeCardWithPopup(card)) onRemoved?.();
  }

  return (
    <>
      <Touchable
        reach={8}
        disabled={hasFailed}
        onPress={() => sheet.current?.open()}
        style={[styles.chip, { backgroundColor: hasFailed ? colors.error : colors.warning }]}
      >
        {withIconResizeHOC(icons.warningIcon, { s: 16, color: colors.white })}
        <Text
          variants="caption"
          color={colors.white}
          testID={concatTestID(testID, 'credit_card_status')}
        >
          {new WalletItem(card).getCreditCardStatus()}
        </Text>
        {!hasFailed && <Chevron size={16} color={colors.white} />}
      </Touchable>
      {!hasFailed && (
        <BottomSheetModal actionSheetRef={sheet} items={items} onClosed={() => void onClosed()} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[1]),
    minHeight: 28,
    margin: scaled(space[4]),
    paddingHorizontal: scaled(space[2]),
    borderRadius: radius.full,
  },
});
