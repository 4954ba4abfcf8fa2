import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled } from '@/core';
import { LightTheme, SkeletonPlaceholder, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { translate } from '../texts';
import { linkedTimeOf, ownerOf, type Wristband } from '../wristband';

/** Who wears it, and since when. It opens its settings. */
export const WristbandItem = ({ wristband }: { wristband: Wristband }) => (
  <Touchable
    role="button"
    onPress={() =>
      NavigationService.navigate('nfcDeviceDetailScreen', { bandId: wristband.bandId ?? '' })
    }
    style={styles.row}
    testID="nfc_device_item"
  >
    {withIconResizeHOC(components.icons.nfcDevice, { s: 40 })}
    <View style={styles.texts}>
      <Text variants="bodyLargeBold" numberOfLines={1}>
        {ownerOf(wristband)}
      </Text>
      <Text variants="body" color={colors.secondaryText} numberOfLines={1}>
        {translate('wallet.nfcList.linkedTime')} {linkedTimeOf(wristband)}
      </Text>
    </View>
    {withIconResizeHOC(components.icons.chevronRight, { s: 24 })}
  </Touchable>
);

export const WristbandSkeleton = () => (
  <View style={styles.row}>
    <SkeletonPlaceholder speed={1500} style={styles.skeleton}>
      <SkeletonPlaceholder.Item width={40} height={40} />
      <View style={styles.texts}>
        <SkeletonPlaceholder.Item width={140} height={18} />
        <SkeletonPlaceholder.Item height={18} />
      </View>
    </SkeletonPlaceholder>
  </View>
);

const { colors, components, radius, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaled(64),
    gap: scaled(space[3]),
    marginHorizontal: scaled(sizes.horizontalPadding),
    padding: scaled(space[3]),
    borderWidth: 1,
    borderRadius: scaled(radius.lg),
    borderColor: colors.line,
  },
  texts: { flex: 1, gap: scaled(space[1]) },
  skeleton: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
});
