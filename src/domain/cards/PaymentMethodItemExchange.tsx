import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, Text, withIconResizeHOC } from '@/common-ui';
import { PictureTile } from './PictureTile';
import { translate } from './texts';

type PaymentMethodItemExchangeProps = {
  onPress: () => void;
  disabled?: boolean;
  fromCurrency?: string;
  toCurrency?: string;
  testID: string;
};

/** A wide tile for changing money from one currency into another. */
export function PaymentMethodItemExchange({
  fromCurrency = 'COP',
  toCurrency = 'USD',
  testID,
  ...press
}: PaymentMethodItemExchangeProps) {
  const text = (content: string, id?: string) => (
    <Text variants="bodyLargeBold" color={colors.white} testID={id}>
      {content}
    </Text>
  );
  return (
    <PictureTile {...press} ground="bg-payment-method-exchange" testID={`${testID}_pressable`}>
      {text(translate('payment.paymentMethodQWV.exchange'), `${testID}_title`)}
      <View style={styles.row}>
        {text(fromCurrency)}
        {withIconResizeHOC(components.icons.paymentMethodExchange, {
          w: 116,
          h: 51,
          color: colors.white,
        })}
        {text(toCurrency)}
      </View>
    </PictureTile>
  );
}

const { colors, components, space } = LightTheme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
});
