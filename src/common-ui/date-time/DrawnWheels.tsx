import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme } from '../theme';
import { limitsFor, nearest, type Limits, type Mode } from './moments';
import { rowHeight, Wheel } from './Wheel';
import { wheelSet } from './wheelSets';
import { translate } from './texts';

type DrawnWheelsProps = Limits & {
  mode: Mode;
  value: Date;
  onChange: (turned: Date) => void;
  testID?: string;
};

/** To pick a date or a time where the system has nothing for it. */
export function DrawnWheels({ mode, value, onChange, testID = '', ...given }: DrawnWheelsProps) {
  const limits = limitsFor(mode, value, given);
  const [{ wheels, read, compose }] = useState(() => wheelSet(mode, value, limits));
  // What a wheel passes on its way may lie outside the limits. The value never does, and once the wheel
  // rests, all of them show the value again.
  const [turned, setTurned] = useState<number[]>();
  const shown = turned ?? read(value);

  const withWheelAt = (index: number, to = 0) => shown.map((own, at) => (at === index ? to : own));
  const settled = (values: number[]) => nearest(mode, compose(values, value), limits);

  return (
    <View style={styles.wheels} testID={testID}>
      <View style={styles.band} />
      {wheels.map(({ name, options }, index) => (
        <Wheel
          key={name}
          name={translate(`dateTime.${name}`)}
          texts={options.map(({ text }) => text)}
          chosen={Math.max(
            options.findIndex((option) => option.value === shown[index]),
            0,
          )}
          isAllowed={(row) => {
            const values = withWheelAt(index, options[row]?.value);
            return read(settled(values))[index] === values[index];
          }}
          onTurn={(row) => {
            const values = withWheelAt(index, options[row]?.value);
            setTurned(values);
            onChange(settled(values));
          }}
          onRest={() => setTurned(undefined)}
          testID={`${testID}_${name}`}
        />
      ))}
    </View>
  );
}

const { colors, radius, sizes } = LightTheme;

const styles = StyleSheet.create({
  wheels: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaled(sizes.horizontalPadding),
  },
  band: {
    position: 'absolute',
    left: scaled(sizes.horizontalPadding),
    right: scaled(sizes.horizontalPadding),
    height: rowHeight,
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.grayscale4,
  },
});
