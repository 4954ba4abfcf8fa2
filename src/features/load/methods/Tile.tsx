import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { ImageBase, LightTheme, Text } from '@/common-ui';
import { PaymentMethodItemExchange } from '@/domain/cards/PaymentMethodItemExchange';
import { PictureTile } from '@/domain/cards/PictureTile';
import type { Method } from './methods';

type TileProps = { method: Method; disabled: boolean; onPress: () => void };

/** One way to load a card. */
export function Tile({ method: { testID, looks }, ...press }: TileProps) {
  if (!looks)
    return (
      <PaymentMethodItemExchange {...press} fromCurrency="USD" toCurrency="COP" testID={testID} />
    );
  const { title, subTitle, picture, ground } = looks;
  return (
    <PictureTile {...press} ground={ground} style={styles.row} testID={`${testID}_pressable`}>
      <ImageBase source={images[picture]} style={styles.picture} />
      <View style={styles.texts}>
        <Text variants="bodyLargeBold" color={colors.white} testID={`${testID}_title`}>
          {title}
        </Text>
        <Text variants="body" color={colors.white} testID={`${testID}_subtitle`}>
          {subTitle}
        </Text>
      </View>
    </PictureTile>
  );
}

const { colors, images, space } = LightTheme;
const side = scaledSize.verticalScale(48);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaled(space[4]), padding: scaled(space[4]) },
  picture: { width: side, height: side },
  texts: { flex: 1 },
});
