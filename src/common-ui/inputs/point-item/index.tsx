import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { withIconResizeHOC } from '../../icon/withIconResizeHOC';
import { Text } from '../../text';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import { translate } from '../texts';

type PointItemProps = {
  title?: string;
  /** As it's to be read. */
  value?: string;
  isUnlimited?: boolean;
  onPressInfo?: () => void;
};

/** How many points something brought, or can bring. */
export const PointItem = ({ title, value, isUnlimited = false, onPressInfo }: PointItemProps) => (
  <View style={styles.item}>
    <Text variants="bodyLarge" style={styles.title}>
      {title}
    </Text>
    {isUnlimited ? (
      <Touchable
        aria-label={`${translate('wallet.pointsTab.unLimited')}, ${translate('inputs.aboutPoints')}`}
        onPress={onPressInfo}
        reach={12}
        style={styles.unlimited}
      >
        <Text variants="bodyLargeBold">{translate('wallet.pointsTab.unLimited')}</Text>
        {withIconResizeHOC(icons.informationCustom, info, true)}
      </Touchable>
    ) : (
      <Text variants="bodyLargeBold">{value}</Text>
    )}
  </View>
);

/** The day above its items. */
export const PointItemHeader = ({ title }: { title?: string }) => (
  <View style={styles.header}>
    <Text variants="bodyBold" color={colors.primary100} role="heading">
      {title}
    </Text>
  </View>
);

const { colors, components, sizes, space } = LightTheme;
const { icons } = components;
const info = { s: scaledSize.scale(19), color: colors.grayscale40 };
const side = scaled(sizes.horizontalPadding);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: side,
    minHeight: scaledSize.verticalScale(60),
    paddingHorizontal: side,
  },
  title: { flex: 1 },
  unlimited: { flexDirection: 'row', alignItems: 'center', gap: space[1] },
  header: {
    justifyContent: 'center',
    height: scaledSize.verticalScale(36),
    paddingHorizontal: side,
    backgroundColor: colors.primary8,
  },
});
