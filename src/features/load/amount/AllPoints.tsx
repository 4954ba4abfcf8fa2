import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, Mark, Text, Touchable } from '@/common-ui';
import { translate } from '../texts';

type AllPointsProps = { isOn: boolean; disabled: boolean; onToggle: (isOn: boolean) => void };

export const AllPoints = ({ isOn, disabled, onToggle }: AllPointsProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isOn}
    disabled={disabled}
    onPress={() => onToggle(!isOn)}
    style={styles.row}
    testID="load_with_points_use_maximum"
  >
    <Mark isOn={isOn} />
    <Text variants="bodyLarge">{translate('payment.loadWithPoints.useMaximumPoints')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minHeight: 44,
    gap: scaled(LightTheme.space[2]),
  },
});
