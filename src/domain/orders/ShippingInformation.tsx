import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, translate } from '@/core';
import {
  Chevron,
  concatTestID,
  LightTheme,
  makeTestAttributes,
  Text,
  Touchable,
} from '@/common-ui';

/** Who takes an order, where and when. */
export type ShippingSummary = {
  name: string;
  /** With its calling code. */
  phone: string;
  /** Of a pickup, written out. */
  date?: string;
  /** Of the member, or of the store. */
  address: string;
  isLeaveAtDoor?: boolean;
};

type ShippingInformationProps = {
  shippingInformation: ShippingSummary;
  isLeaveAtDoor?: boolean;
  onPress?: () => void;
  /** It is there to be read: nothing points onwards. */
  hideOnPress?: boolean;
  testID?: string;
};

/** How an order reaches its receiver. */
export const ShippingInformation = memo(function ShippingInformation({
  shippingInformation: { name, phone, date, address },
  isLeaveAtDoor = false,
  onPress,
  hideOnPress = false,
  testID = '',
}: ShippingInformationProps) {
  const line = (text: string, role: string) => (
    <Text variants="body" testID={concatTestID(testID, role)}>
      {text}
    </Text>
  );
  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      style={styles.card}
      {...makeTestAttributes(testID)}
    >
      <View style={styles.lines}>
        <Text variants="bodyBold" testID={concatTestID(testID, 'namephone')}>
          {name}
          <Text variants="body" color={colors.secondaryText}>
            {'  |  '}
          </Text>
          {phone}
        </Text>
        {!!date && line(date, 'date')}
        {!!address && line(address, 'address')}
        {isLeaveAtDoor && line(translate('leaveAtDoor'), 'leaveAtDoor')}
      </View>
      {!hideOnPress && <Chevron testID={concatTestID(testID, 'icon')} />}
    </Touchable>
  );
});

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    padding: scaled(space[3]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.primary8,
  },
  lines: { flex: 1, gap: scaled(space[1]) },
});
