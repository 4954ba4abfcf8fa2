import { useSelector } from 'react-redux';
import { StyleSheet, View } from 'react-native';
import { getConfettiConfig, getUnread, scaled, scaledSize, translate, type TabEntry } from '@/core';
import {
  BadgeNumber,
  LightTheme,
  PrefetchImage,
  Text,
  Touchable,
  withIconResizeHOC,
} from '@/common-ui';
import type { RootState } from '../state';

const { colors, components, fontSizes, space } = LightTheme;
const { icons } = components;

const iconSize = 24;

const pairs = {
  home: [icons.homeIcon, icons.homeIconActive],
  more: [icons.moreIcon, icons.moreIconActive],
  connections: [icons.connectionsIcon, icons.connectionsIconActive],
  wallet: [icons.walletIcon, icons.walletIconActive],
  messages: [icons.messagesIcon, icons.messagesIconActive],
  transactions: [icons.transaction, icons.transactionActive],
} as const;

function tabIcon(key: string, isFocused: boolean) {
  if (key === 'shopping')
    return withIconResizeHOC(icons.shoppingTab, {
      s: 24,
      color: isFocused ? colors.primary : colors.grayscale60,
    });
  const [plain, active] = pairs[key as keyof typeof pairs] ?? pairs.home;
  return withIconResizeHOC(isFocused ? active : plain, {
    s: key === 'connections' ? iconSize + 1.5 : iconSize,
  });
}

type TabItemProps = { tab: TabEntry; isFocused: boolean; onPress: () => void };

/** One tab of the bar, with its count. */
export function BottomTabItem({ tab, isFocused, onPress }: TabItemProps) {
  const { key } = tab;
  const badge = useSelector((root: RootState) => getUnread(root, key));
  const rewardPicture = useSelector(getConfettiConfig)?.earnPointWalletIcon;
  const showsReward = key === 'wallet' && !!badge && !!rewardPicture;
  return (
    <Touchable
      role="tab"
      aria-selected={isFocused}
      onPress={onPress}
      style={styles.item}
      testID={`bottom_tab_${key}`}
    >
      {isFocused && <View style={styles.indicator} testID="tab_indicator" />}
      <View testID={`${key}_tab_icon`}>
        {showsReward && <PrefetchImage uri={rewardPicture} style={styles.reward} />}
        {tabIcon(key, isFocused)}
      </View>
      <Text
        variants="body"
        fontSize={fontSizes.caption}
        color={isFocused ? colors.primary : colors.black60}
        style={styles.label}
        numberOfLines={1}
        testID={`${key}_title`}
      >
        {translate(tab.textTranslate) || translate('unknown')}
      </Text>
      {!!badge && (
        <BadgeNumber number={badge} style={badge < 99 ? styles.badge : styles.wideBadge} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center' },
  indicator: {
    position: 'absolute',
    top: space[0],
    width: '100%',
    height: 2,
    backgroundColor: colors.primary,
  },
  // Stands on the icon, and above the bar.
  reward: {
    position: 'absolute',
    bottom: scaledSize.moderateScale(iconSize) - scaledSize.verticalScale(4),
    alignSelf: 'center',
    width: scaled(18),
    height: scaledSize.verticalScale(22),
  },
  label: { marginTop: space[1] },
  badge: {
    position: 'absolute',
    top: scaledSize.verticalScale(6),
    right: 18,
    width: scaled(18),
    height: scaled(18),
    borderRadius: scaled(9),
    marginLeft: 0,
  },
  wideBadge: { position: 'absolute', top: scaledSize.verticalScale(6), right: 2 },
});
