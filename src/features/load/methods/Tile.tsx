import { StyleSheet, View } from 'react-native';
import { scaledSize } from '@/core';
import { ImageBase, LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import type { Method } from './methods';

type TileProps = Method & { disabled: boolean; onPress: () => void };

/** One way to load a card, on a picture of its own. */
export const Tile = ({ title, subTitle, picture, ground, testID, ...press }: TileProps) => (
  <Touchable {...press} role="button" style={styles.tile} testID={`${testID}_pressable`}>
    <ImageBase source={images[ground]} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    {picture ? (
      <View style={styles.row}>
        <ImageBase source={images[picture]} style={styles.picture} />
        <View style={styles.texts}>
          <Text variants="bodyLargeBold" color={colors.white} testID={`${testID}_title`}>
            {title}
          </Text>
          <Text variants="body" color={colors.white} testID={`${testID}_subtitle`}>
            {subTitle}
          </Text>
        </View>
      </View>
    ) : (
      <View style={styles.exchange}>
        <Text variants="bodyLargeBold" color={colors.white} testID={`${testID}_title`}>
          {title}
        </Text>
        <View style={styles.currencies}>
          <Text variants="bodyLargeBold" color={colors.white}>
            USD
          </Text>
          {withIconResizeHOC(components.icons.paymentMethodExchange, {
            s: 51,
            color: colors.white,
          })}
          <Text variants="bodyLargeBold" color={colors.white}>
            COP
          </Text>
        </View>
      </View>
    )}
  </Touchable>
);

const { colors, components, images, radius, space } = LightTheme;
const pictureSide = scaledSize.verticalScale(48);

const styles = StyleSheet.create({
  tile: {
    minHeight: scaledSize.verticalScale(120),
    justifyContent: 'center',
    borderRadius: scaledSize.scale(radius.lg),
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaledSize.scale(space[4]),
    padding: scaledSize.scale(space[4]),
  },
  picture: { width: pictureSide, height: pictureSide },
  texts: { flex: 1 },
  exchange: { alignItems: 'center' },
  currencies: { flexDirection: 'row', alignItems: 'center', gap: scaledSize.scale(space[3]) },
});
