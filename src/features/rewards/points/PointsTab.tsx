import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  getAppModuleConfiguration,
  getMyRewardInfoStore,
  getUnread,
  NavigationService,
  scaled,
  scaledSize,
  toMoneyString,
  unknownFigure,
} from '@/core';
import {
  BadgeNumber,
  LightTheme,
  Loading,
  RefreshControl,
  Text,
  Touchable,
  useAppear,
  withIconResizeHOC,
} from '@/common-ui';
import { paymentShortcutSelectors } from '@/domain/points/balanceSlice';
import { findPoint } from '@/domain/points/pointCases';
import { celebrate, getRewardInfo } from '@/domain/points/rewardCases';
import { translate } from '../texts';
import { tiles } from './tiles';

const testID = 'points_screen';

function Balance({ isAsking }: { isAsking: boolean }) {
  const { currentPoint } = useSelector(paymentShortcutSelectors.getPointShortcut);
  const isKnown = currentPoint !== undefined;
  return (
    <View style={styles.balance}>
      <View style={styles.ornament}>
        {withIconResizeHOC(icons.pointBalanceIconBgCustom, {
          w: 113,
          h: 118,
          color: colors.primary80,
        })}
      </View>
      <Text variants="bodyLarge" color={colors.white}>
        {translate('wallet.pointsTab.pointsBalance')}
      </Text>
      <View style={styles.figure}>
        {!isKnown && isAsking ? (
          <Loading size="small" color={colors.white} style={styles.asking} />
        ) : (
          <Text variants="h2" color={colors.white} testID={`${testID}_balance`}>
            {isKnown ? toMoneyString(currentPoint, { forceDecimalDigits: false }) : unknownFigure}
          </Text>
        )}
      </View>
    </View>
  );
}

function Tile({ id }: { id: string }) {
  const unread = useSelector((root: Parameters<typeof getUnread>[0]) => getUnread(root, 'wallet'));
  const rewards = useSelector(getMyRewardInfoStore);
  const tile = tiles[id];
  if (!tile) return null;
  const isOfRewards = tile.opens === 'myRewardsScreen';
  return (
    <Touchable
      onPress={() => {
        if (isOfRewards) celebrate(rewards?.unread);
        NavigationService.navigate(tile.opens);
      }}
      style={styles.tile}
      testID={`${testID}_${id}_screen`}
    >
      {withIconResizeHOC(tile.icon, { s: 68, color: colors.primary100 })}
      <Text variants="bodyLarge" color={colors.grey80} textAlignCenter>
        {tile.title}
      </Text>
      {isOfRewards && <BadgeNumber number={unread} style={styles.badge} />}
    </Touchable>
  );
}

/** What the member has in points, and the ways to see, earn and spend them. */
export default function PointsTab() {
  const [isAsking, setAsking] = useState(true);
  const [isPulled, setPulled] = useState(false);
  const shown = useSelector(getAppModuleConfiguration)?.point ?? [];
  const hasAsked = useRef(false);

  async function askForPoints() {
    hasAsked.current = true;
    setAsking(true);
    await findPoint();
    setAsking(false);
    setPulled(false);
  }
  useAppear(() => {
    void getRewardInfo();
    if (!hasAsked.current) void askForPoints();
  });
  function pull() {
    setPulled(true);
    void askForPoints();
  }

  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={isPulled} onRefresh={pull} />}
      contentContainerStyle={styles.page}
      testID={testID}
    >
      <Balance isAsking={isAsking} />
      <View style={styles.tiles}>
        {shown.map(({ key, isHidden }) => !isHidden && <Tile key={key} id={key} />)}
      </View>
    </ScrollView>
  );
}

const { colors, components, radius, sizes } = LightTheme;
const { icons } = components;
const gap = scaled(16);

const styles = StyleSheet.create({
  page: { gap, padding: scaled(sizes.horizontalPadding) },
  balance: {
    justifyContent: 'center',
    height: scaledSize.verticalScale(118),
    paddingHorizontal: gap,
    borderRadius: scaled(radius.xl),
    backgroundColor: colors.primary100,
    overflow: 'hidden',
  },
  ornament: { position: 'absolute', right: 0, bottom: 0 },
  figure: { justifyContent: 'center', minHeight: scaledSize.verticalScale(40) },
  asking: { alignSelf: 'flex-start' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap },
  tile: {
    width: (scaledSize.deviceWidth - 2 * scaled(sizes.horizontalPadding) - gap) / 2 - 1,
    alignItems: 'center',
    gap: scaled(8),
    padding: gap,
    borderRadius: scaled(radius.xl),
    backgroundColor: colors.primary8,
  },
  badge: { position: 'absolute', top: 0, right: -6 },
});
