import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { LightTheme } from '../theme';
import { AppVectorIcons } from '../vector-icons';

type MarkProps = {
  isOn?: boolean;
  /** Neither on nor off: some of what it stands for is chosen. */
  isMixed?: boolean;
  isRound?: boolean;
  /** Its side, as it is drawn. */
  size?: number;
  color?: string;
  offColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The tick that says "chosen", wherever something can be. What holds it takes the press. */
export function Mark({
  isOn = false,
  isMixed = false,
  isRound = false,
  size = scaled(20),
  color = colors.primary,
  offColor = colors.black60,
  style,
  testID,
}: MarkProps) {
  const isFilled = isOn || isMixed;
  return (
    <View
      style={[
        styles.mark,
        { width: size, height: size, borderRadius: isRound ? size / 2 : radius.sm },
        isFilled ? { borderColor: color, backgroundColor: color } : { borderColor: offColor },
        style,
      ]}
      testID={testID}
    >
      {isMixed && <View style={[styles.dash, { width: size / 2 }]} />}
      {isOn && !isMixed && (
        <AppVectorIcons
          type="MaterialCommunityIcons"
          name="check-bold"
          size={size * 0.7}
          color={colors.white}
        />
      )}
    </View>
  );
}

const { colors, radius } = LightTheme;

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center', borderWidth: 1.5 },
  dash: { height: 2, borderRadius: 1, backgroundColor: colors.white },
});
