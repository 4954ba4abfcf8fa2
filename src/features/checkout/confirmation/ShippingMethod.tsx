import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, Panel, SelectionChip, Text } from '@/common-ui';
import { ShippingInformation, type ShippingSummary } from '@/domain/orders/ShippingInformation';
import type { ShippingType } from '../shipping';
import { translate } from '../texts';

type ShippingMethodProps = {
  shippingTypeSelect?: ShippingType;
  /** Of the chosen way, once there are details. */
  shippingInformation?: ShippingSummary;
  isDisablePickup?: boolean;
  isDisableDelivery?: boolean;
  /** Hears of a way that is chosen, or looked at again. */
  onSelected: (type: ShippingType) => void;
};

/** How an order reaches the member: picked up or delivered. */
export function ShippingMethod({
  shippingTypeSelect: chosen,
  shippingInformation,
  isDisablePickup,
  isDisableDelivery,
  onSelected,
}: ShippingMethodProps) {
  const way = (type: ShippingType, name: 'pickup' | 'delivery', isDisabled = false) => (
    <SelectionChip
      text={translate(`buyProduct.${name}`)}
      focused={chosen === type}
      disabled={isDisabled}
      onPress={() => onSelected(type)}
      style={styles.way}
      testID={`shipping_method_${name}`}
    />
  );
  return (
    <Panel>
      <Text variants="h6">{translate('buyProduct.shippingMethodTitle')}</Text>
      <View style={styles.ways}>
        {way('PICKUP', 'pickup', isDisablePickup)}
        {way('DELIVERY', 'delivery', isDisableDelivery)}
      </View>
      {!!chosen && !!shippingInformation && (
        <ShippingInformation
          shippingInformation={shippingInformation}
          isLeaveAtDoor={shippingInformation.isLeaveAtDoor}
          onPress={() => onSelected(chosen)}
          testID="shipping_info_id"
        />
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', gap: scaled(LightTheme.space[3]) },
  way: { flex: 1 },
});
