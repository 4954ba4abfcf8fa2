import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { iconAt } from '@/icons';
import type { SectionProps } from '../section';
import { translate } from '../texts';
import { paymentShortcutItems } from './shortcuts';
import { Balance, Points } from './WalletFigures';

/** Money at hand: five ways to move it, and what there is, hidden until it is asked for. */
export const HomePaymentShortcuts = ({ isLoading }: SectionProps) => (
  <View style={styles.box}>
    <View style={[styles.row, isZoomed && styles.wrapped]}>
      {paymentShortcutItems.map(({ key, icon, title, open }) => (
        <Touchable key={key} onPress={() => void open()} style={styles.item} testID={key}>
          {withIconResizeHOC(iconAt(icon), { s: 32, color: colors.primary })}
          <Text variants="bodyBold" textAlignCenter>
            {translate(title)}
          </Text>
        </Touchable>
      ))}
    </View>
    <View style={styles.line} />
    <View style={[styles.row, styles.figures]}>
      <Balance isLoading={isLoading} />
      <Points isLoading={isLoading} />
    </View>
  </View>
);

const { colors, radius, shadows, space } = LightTheme;
/** A browser that shows everything larger has a window narrower than any phone. */
const isZoomed = scaledSize.deviceWidth < 280;

const styles = StyleSheet.create({
  box: {
    margin: scaled(space[4]),
    borderRadius: scaled(radius.xl),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
    ...shadows[2],
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: scaled(space[3]),
  },
  wrapped: { flexWrap: 'wrap', justifyContent: 'space-evenly', gap: scaled(space[2]) },
  item: { alignItems: 'center', gap: scaled(space[1]), maxWidth: scaled(space[20]), minWidth: 44 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  figures: {
    alignItems: 'center',
    minHeight: Math.max(44, scaled(space[10])),
    paddingVertical: 0,
  },
});
