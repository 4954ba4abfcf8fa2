import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppService, formatNumberInput, scaled, scaledSize, toMoneyString } from '@/core';
import type { SheetHandle } from '../sheet';
import { Text, type TextVariant } from '../text';
import { LightTheme } from '../theme';
import { DrawerSheet, type DrawerProps } from './DrawerSheet';
import { translate } from './texts';

type CashbackStep = { amount: number; cashbackAmount?: number };

type CashbackRewardDrawerProps = DrawerProps & {
  data?: CashbackStep[];
  currency?: string;
  fixedFullHeight?: boolean;
};

/** What a merchant gives back: from which payment on, how many points. */
export function CashbackRewardDrawer({
  data = [],
  currency = AppService.instance.currency || '',
  fixedFullHeight = false,
  ...rest
}: CashbackRewardDrawerProps) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <DrawerSheet
      {...rest}
      sheet={sheet}
      height={fixedFullHeight ? 'full' : data.length ? undefined : scaledSize.deviceHeight / 3}
    >
      <Line
        variant="bodyLargeBold"
        cells={[
          translate('storeDetail.cashback.payAtLeast'),
          translate('storeDetail.cashback.reward'),
        ]}
      />
      {data.map(({ amount, cashbackAmount }, index) => (
        <Line
          key={index}
          isStriped={index % 2 === 0}
          cells={[
            toMoneyString(amount, { prefix: `${currency} ` }),
            `${formatNumberInput(cashbackAmount ?? '')} ${translate(cashbackAmount === 1 ? 'point' : 'points')}`,
          ]}
        />
      ))}
      <View style={styles.end} />
    </DrawerSheet>
  );
}

type LineProps = { cells: string[]; variant?: TextVariant; isStriped?: boolean };

const Line = ({ cells, variant = 'bodyLarge', isStriped }: LineProps) => (
  <View style={[styles.line, isStriped && styles.striped]}>
    {cells.map((cell, index) => (
      <Text key={index} variants={variant} numberOfLines={1} style={styles.cell}>
        {cell}
      </Text>
    ))}
  </View>
);

const { colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[4]),
    height: scaledSize.verticalScale(sizes[10]),
    paddingHorizontal: scaled(space[4]),
  },
  striped: { backgroundColor: colors.grayscale4 },
  cell: { flex: 1 },
  end: { height: scaled(space[4]) },
});
