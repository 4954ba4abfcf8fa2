import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, translate as common } from '@/core';
import { AmountInput, LightTheme, Text } from '@/common-ui';
import { translate } from '../texts';
import { limitOf, type Settings } from './settings';

type LimitFieldProps = {
  title: string;
  unit: string;
  limit: Settings['dailyLimit'];
  /** Hears of another limit, or of none, when the field is left. */
  onSet: (limit: number | null) => void;
  testID: string;
};

/** A typed 0 is neither a limit nor none. */
const isNoLimit = (typed?: string | null) => !!typed && !limitOf(typed);

/** The most that can be paid in a span of time, or nothing. */
export function LimitField({ title, unit, limit, onSet, testID }: LimitFieldProps) {
  /** Nothing at all before the member has typed; `null` or "" once the field was emptied. */
  const [typed, setTyped] = useState<string | null>();
  /** The same, also of a key that isn't drawn when the screen goes. */
  const newest = useRef(typed);
  const isZero = isNoLimit(typed);

  function type(next?: string | null) {
    newest.current = next;
    setTyped(next);
  }
  function leave() {
    const { current: entered } = newest;
    if (entered === undefined || isNoLimit(entered)) return;
    type(undefined);
    if (limitOf(entered) !== limitOf(limit)) onSet(limitOf(entered));
  }
  // Who leaves the screen leaves the field.
  const leaveWithScreen = useEffectEvent(leave);
  useEffect(() => () => leaveWithScreen(), []);

  return (
    <View style={styles.field}>
      <Text variants="bodyLargeBold">
        {title}{' '}
        <Text variants="bodyLarge" color={LightTheme.colors.secondaryText}>
          {translate('wallet.nfcDetail.optional')}
        </Text>
      </Text>
      <AmountInput
        accessibilityLabel={title}
        value={typed === undefined ? limitOf(limit) : typed}
        onChangeValue={type}
        onBlur={leave}
        variant="h6"
        autoFocus={false}
        rightlabel={unit}
        messageError={
          isZero ? common('validationMessages.standard006', { minValue: 0 }) : undefined
        }
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: scaled(LightTheme.space[2]) } });
