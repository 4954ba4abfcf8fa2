import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  ActionSheet,
  LightTheme,
  Text,
  Touchable,
  withIconResizeHOC,
  type SheetHandle,
} from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { PaymentMethodItemExchange } from '@/domain/cards/PaymentMethodItemExchange';
import { AccountType } from '@/domain/cards/vocabulary';
import type { IconBuilder } from '@/icons';
import { translate } from '../texts';
import { type OfferedShortcut, shortcuts, shortcutsOf } from './shortcuts';
import { useNfc } from './useNfc';

const mostInRow = 5;

type ItemProps = {
  icon: IconBuilder;
  title: string;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
};

const Item = ({ icon, title, disabled, onPress, testID }: ItemProps) => (
  <Touchable
    disabled={disabled}
    onPress={onPress}
    style={[styles.item, disabled && styles.disabled]}
    testID={`${testID}_button`}
  >
    {withIconResizeHOC(icon, { s: iconSizes[4], color: colors.black60 })}
    <Text variants="body" textAlignCenter testID={`${testID}_title`}>
      {title}
    </Text>
  </Touchable>
);

const needsNfc = ({ key }: OfferedShortcut) => key === 'shortcut-payWithNFC';

type PaymentShortcutsProps = { cardInfo: CardRecord; offered?: OfferedShortcut[] };

/** What can be done with a card: the first few in a row, the others in a sheet. */
export function PaymentShortcuts({
  cardInfo,
  offered = shortcutsOf(cardInfo),
}: PaymentShortcutsProps) {
  const sheet = useRef<SheetHandle>(null);
  const nfc = useNfc(offered.some(needsNfc));
  if (cardInfo.accountType === AccountType.SAVING_CARD)
    return (
      <PaymentMethodItemExchange
        onPress={() => shortcuts['shortcut-load'].open(cardInfo)}
        testID="load_with_exchange"
      />
    );

  const all = offered.filter((one) => nfc !== 'missing' || !needsNfc(one));
  const disabled = nfc === 'off' ? all.filter(needsNfc).map(({ key }) => key) : [];
  const inRow = all.length > mostInRow ? mostInRow - 1 : all.length;
  const others = all.slice(inRow).map(({ key, icon, title, subTitle, open }) => ({
    key,
    title: translate(title),
    subTitle: translate(subTitle),
    leadingIcon: withIconResizeHOC(icon, { s: iconSizes[5], color: colors.black60 }),
    isNavigate: true,
    onPress: () => open(cardInfo),
  }));
  return (
    <View style={styles.row}>
      {all.slice(0, inRow).map(({ key, icon, title, open }) => (
        <Item
          key={key}
          icon={icon}
          title={translate(title)}
          disabled={disabled.includes(key)}
          onPress={() => open(cardInfo)}
          testID={key}
        />
      ))}
      {others.length > 0 && (
        <>
          <Item
            icon={icons.moreDot}
            title={translate('home.paymentShortcuts.more')}
            onPress={() => sheet.current?.open()}
            testID="more-options"
          />
          <ActionSheet
            ref={sheet}
            actions={others}
            unActiveItems={disabled}
            testID="cash_card_more_button"
          />
        </>
      )}
    </View>
  );
}

const { colors, components, iconSizes, opacity, radius, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: scaled(space[3]),
    borderRadius: scaled(radius['2xl']),
    backgroundColor: colors.white,
  },
  item: { flex: 1, alignItems: 'center', gap: scaled(space[1]), padding: scaled(space[1]) },
  disabled: { opacity: opacity[40] },
});
