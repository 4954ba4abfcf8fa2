import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { ImageBase, LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { translate } from '../texts';

type PaymentMethodItemExchangeProps = {
  onPress: () => void;
  fromCurrency?: string;
  toCurrency?: string;
  testID: string;
};

/** A wide tile for changing money from one currency into another. */
export function PaymentMethodItemExchange({
  onPress,
  fromCurrency = 'COP',
  toCurrency = 'USD',
  testID,
}: PaymentMethodItemExchangeProps) {
  const text = (content: string) => (
    <Text variants="bodyLargeBold" color={colors.white} testID={`${testID}_title`}>
      {content}
    </Text>
  );
  return (
    <Touchable onPress={onPress} style={styles.tile} testID={`${testID}_pressable`}>
      <ImageBase
        source={images['bg-payment-method-exchange']}
        resizeMode="stretch"
        style={styles.ground}
      />
      {text(translate('payment.paymentMethodQWV.exchange'))}
      <View style={styles.row}>
        {text(fromCurrency)}
        {withIconResizeHOC(components.icons.paymentMethodExchange, {
          w: 116,
          h: 51,
          color: colors.white,
        })}
        {text(toCurrency)}
      </View>
    </Touchable>
  );
}

const { colors, components, images, radius, space } = LightTheme;

const styles = StyleSheet.create({
  tile: {
    height: scaledSize.verticalScale(120),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaled(radius['2xl']),
    overflow: 'hidden',
  },
  ground: StyleSheet.absoluteFill,
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
});
