import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { scaled, translate } from '@/core';
import { makeTestAttributes } from '../helpers/testAttributes';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { AppVectorIcons } from '../vector-icons';

type ReminderProps = {
  isTicked: boolean;
  onChange: (isTicked: boolean) => void;
  textStyle?: StyleProp<TextStyle>;
};

/** The tick that keeps a popup from coming again. */
export function Reminder({ isTicked, onChange, textStyle }: ReminderProps) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={isTicked}
      aria-label={translate('popupRemind')}
      onPress={() => onChange(!isTicked)}
      style={styles.row}
      {...makeTestAttributes('popup_options_checkbox')}
    >
      <View style={[styles.box, isTicked && styles.ticked]}>
        {isTicked && (
          <AppVectorIcons
            type="MaterialCommunityIcons"
            name="check-bold"
            size={scaled(14)}
            color={colors.white}
          />
        )}
      </View>
      <Text variants="body" style={[styles.text, textStyle]} testID="popup_options_remind_text">
        {translate('popupRemind')}
      </Text>
    </Touchable>
  );
}

const { colors, space } = LightTheme;
const side = scaled(20);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  box: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colors.grayscale60,
  },
  ticked: { borderColor: colors.primary, backgroundColor: colors.primary },
  text: { flexShrink: 1, marginLeft: scaled(space[2]) },
});
