import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { pressKeys } from '../helpers/pressKeys';

export type TouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  ref?: Ref<ViewInstance>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How far the press area reaches beyond each edge: what is smaller than 44 points needs some. */
  reach?: number;
  /** Whether it dims while pressed. */
  dims?: boolean;
};

/**
 * In a browser both keys press buttons by themselves, but only Enter what is ticked, chosen or switched, and
 * neither a link without an address.
 */
function missingKeys({ role = 'button', disabled, onPress }: TouchableProps) {
  if (role === 'button') return undefined;
  return pressKeys(role === 'link' ? ['Enter', ' '] : [' '], disabled ? undefined : onPress);
}

/** What a member presses, with the role of a button. Its text is its name, else give it a label. */
export function Touchable({ children, style, reach, dims = true, ...rest }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...missingKeys(rest)}
      {...rest}
      style={dims ? ({ pressed }) => [style, pressed && styles.pressed] : style}
    >
      {!!reach && !rest.disabled && (
        <View style={{ position: 'absolute', inset: -reach }} aria-hidden />
      )}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
