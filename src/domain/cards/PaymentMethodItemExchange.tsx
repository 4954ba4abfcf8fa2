import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, Text, withIconResizeHOC } from '@/common-ui';
import { PictureTile } from './PictureTile';
import { translate } from './texts';

type PaymentMethodItemExchangeProps = {
  onPress: () => void;
  disabled?: boolean;
  title?: string;
  icon?: Parameters<typeof withIconResizeHOC>[0];
  backgroundImage?: ComponentProps<typeof PictureTile>['ground'];
  fromCurrency?: string;
  toCurrency?: string;
  testID: string;
};

/** A wide tile for changing money from one currency into another. */
export function PaymentMethodItemExchange({
  title = translate('payment.paymentMethodQWV.exchange'),
  icon = components.icons.paymentMethodExchange,
  backgroundImage = 'bg-payment-method-exchange',
  fromCurrency = 'COP',
  toCurrency = 'USD',
  testID,
  ...press
}: PaymentMethodItemExchangeProps) {
  const text = (content: string) => (
    <Text variants="bodyLargeBold" color={colors.white} testID={`${testID}_title`}>
      {content}
    </Text>
  );
  return (
    <PictureTile {...press} ground={backgroundImage} testID={`${testID}_pressable`}>
      {text(title)}
      <View style={styles.row}>
        {text(fromCurrency)}
        {withIconResizeHOC(icon, {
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
