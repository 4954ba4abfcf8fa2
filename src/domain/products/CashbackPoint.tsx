import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { convertToNumberSafely, scaled, toMoneyString } from '@/core';
import { concatTestID, LightTheme, makeTestAttributes, Text } from '@/common-ui';
import { translate } from './texts';

type CashbackPointProps = { cashbackPoint?: unknown; testID?: string };

/** What buying it earns, for the bottom right corner of a picture. */
export const CashbackPoint = memo(function CashbackPoint({
  cashbackPoint = 1000,
  testID = '',
}: CashbackPointProps) {
  const isOne = convertToNumberSafely(cashbackPoint) === 1;
  return (
    <View style={styles.badge} {...makeTestAttributes(testID)}>
      <Text
        variants="caption"
        color={colors.lightText}
        testID={concatTestID(testID, 'label_point')}
      >
        {toMoneyString(cashbackPoint, { shorten: true, forceDecimalDigits: false })}
      </Text>
      <Text
        variants="caption"
        fontSize={8}
        color={colors.lightText}
        textAlignCenter
        style={styles.label}
        testID={concatTestID(testID, 'label_text')}
      >
        {translate(`home.featuredProducts.${isOne ? 'cashbackPoint' : 'cashbackPoints'}`)}
      </Text>
    </View>
  );
});

const { colors, space } = LightTheme;
const corner = scaled(space[2]);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingHorizontal: scaled(space[1.5]),
    paddingVertical: scaled(space[0.5]),
    borderTopLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: colors.palette.promotion2,
  },
  label: { lineHeight: scaled(10) },
});
