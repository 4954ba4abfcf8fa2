import { StyleSheet } from 'react-native';
import { Mark } from '../selection/Mark';
import { LightTheme } from '../theme';
import { Touchable, type TouchableProps } from '../touchable';

type CheckboxProps = Pick<TouchableProps, 'aria-label' | 'testID'> & {
  value?: boolean;
  indeterminate?: boolean;
  disabled?: boolean;
  onToggle?: (value: boolean) => void;
  color?: string;
  uncheckedColor?: string;
  /** What Android shows under a finger. */
  underlayColor?: string;
};

/** Its caller holds the value: it only asks for the opposite. */
export function Checkbox({
  value = false,
  indeterminate = false,
  disabled = false,
  onToggle,
  color,
  uncheckedColor,
  underlayColor,
  ...rest
}: CheckboxProps) {
  return (
    <Touchable
      {...rest}
      role="checkbox"
      aria-checked={indeterminate ? 'mixed' : value}
      disabled={disabled}
      reach={4}
      android_ripple={underlayColor ? { color: underlayColor, borderless: true } : undefined}
      onPress={() => onToggle?.(!value)}
      style={[styles.target, disabled && styles.disabled]}
    >
      <Mark isOn={value} isMixed={indeterminate} color={color} offColor={uncheckedColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: { padding: 8, alignSelf: 'center' },
  disabled: { opacity: LightTheme.opacity[40] },
});
