import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  __isCaldoraTenant,
  __isPlimTenant,
  __isQwvTenant,
  type LayoutEntry,
  scaled,
  scaledSize,
  toMoneyString,
  unknownFigure,
} from '@/core';
import { LightTheme, Text, useInsets, withIconResizeHOC } from '@/common-ui';
import { paymentShortcutSelectors } from '@/domain/points/balanceSlice';
import { translate } from '../texts';
import { HeaderActions } from './HeaderActions';

function logoSize() {
  if (__isCaldoraTenant) return { w: 180, h: 64 };
  if (__isPlimTenant) return { w: 87.23, h: 32 };
  if (__isQwvTenant) return { w: 65.39, h: 30 };
  return { w: 110.84, h: 30.01 };
}

/** What the member can spend in points. */
function PointPill() {
  const { currentPoint } = useSelector(paymentShortcutSelectors.getPointShortcut);
  const unit = translate(`rewardOptions.${currentPoint === 1 ? 'one_point' : 'many_points'}`);
  const figure =
    currentPoint === undefined
      ? unknownFigure
      : toMoneyString(currentPoint, { forceDecimalDigits: false });
  return (
    <View style={styles.pill}>
      <Text variants="bodyBold" color={colors.primary}>
        {`${figure} ${unit}`}
      </Text>
    </View>
  );
}

/** Stands above the sections, whatever the layout says of it. */
export function HomeHeader({ layout = { key: 'header' } }: { layout?: LayoutEntry }) {
  const { top } = useInsets();
  const isSocial = !!layout.isHomeSocial;
  const actions = Array.isArray(layout.actions) ? layout.actions.map(String) : [];
  return (
    <LinearGradient
      colors={isSocial ? [colors.white, colors.white] : [colors.primary, colors.secondary]}
      start={{ x: 0, y: 0.75 }}
      end={{ x: 1, y: 0.25 }}
      style={[styles.header, { paddingTop: top }, isSocial && styles.social]}
    >
      <View style={styles.row}>
        <View style={styles.group}>
          {withIconResizeHOC(components.icons.logo, {
            ...logoSize(),
            color: isSocial ? colors.primary : colors.white,
          })}
          {!!layout.isShowPoint && <PointPill />}
        </View>
        <HeaderActions actions={actions} color={isSocial ? colors.black : colors.white} />
      </View>
    </LinearGradient>
  );
}

const { colors, components, shadows, space } = LightTheme;

const styles = StyleSheet.create({
  header: { paddingHorizontal: scaled(space[4]) },
  social: { zIndex: 1, paddingBottom: scaledSize.verticalScale(12), ...shadows[3] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaledSize.verticalScale(56),
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
  pill: {
    justifyContent: 'center',
    height: scaled(space[7]),
    paddingHorizontal: scaled(space[2.5]),
    borderRadius: scaled(space[4]),
    backgroundColor: colors.primary8,
  },
});
