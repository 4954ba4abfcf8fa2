import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, withIconResizeHOC } from '@/common-ui';
import type { CardRecord } from './cardRecord';
import { PaymentTargetInfoItem } from './PaymentTargetInfoItem';
import type { Lack } from './useOwnCard';

type End = ComponentProps<typeof PaymentTargetInfoItem>;

export type PaymentTargetsFlowProps = {
  top: End;
  bottom: End;
  /** The money comes from below. */
  pointsUp?: boolean;
};

/** A card as an end, which may be still on its way. */
export const endOf = (card: CardRecord | undefined, lack?: Lack) =>
  card?.tokenValue ? { card } : { isLoading: true, ...lack };

export const FlowArrow = ({ pointsUp = false }) => (
  <View style={[styles.arrow, pointsUp && styles.up]}>
    {withIconResizeHOC(components.icons.shiftOnDown, { s: 32 })}
  </View>
);

/** Both ends of a money movement, with an arrow that says which way it goes. */
export const PaymentTargetsFlow = ({ top, bottom, pointsUp = false }: PaymentTargetsFlowProps) => (
  <View style={styles.column}>
    <PaymentTargetInfoItem {...top} />
    <FlowArrow pointsUp={pointsUp} />
    <PaymentTargetInfoItem {...bottom} />
  </View>
);

const { components, space } = LightTheme;

const styles = StyleSheet.create({
  column: { gap: scaled(space[2]) },
  arrow: { alignSelf: 'center' },
  up: { transform: [{ rotate: '180deg' }] },
});
