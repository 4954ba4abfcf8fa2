import { StyleSheet, View } from 'react-native';
import { scaled, translate, type CountryCode } from '@/core';
import { concatTestID, makeTestAttributes } from '../../helpers/testAttributes';
import { withIconResizeHOC } from '../../icon/withIconResizeHOC';
import { Text } from '../../text';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import { Flag } from './Flag';

type CountryButtonProps = {
  country?: CountryCode;
  isGrey: boolean;
  isLocked: boolean;
  /** That of the field's text, where it isn't the usual one. */
  color?: string;
  onPress: () => void;
  testID: string;
};

/** The flag and the calling code before a number. Pressing them changes the country. */
export function CountryButton({
  country,
  isGrey,
  isLocked,
  color,
  onPress,
  testID,
}: CountryButtonProps) {
  const part = (role: string) => concatTestID(testID, role);
  const { name, callingCodes } = country ?? {};
  return (
    <Touchable
      disabled={isLocked}
      onPress={onPress}
      style={styles.button}
      {...makeTestAttributes(part('country_picker'))}
      aria-label={[translate('countries'), name, callingCodes].filter(Boolean).join(', ')}
    >
      <Flag country={country} size={scaled(sizes[6])} testID={part('flag')} />
      <View testID={part('dial_code_container')}>
        <Text
          variants="bodyLarge"
          color={color ?? (isGrey ? colors.placeholder : colors.black87)}
          testID={part('dial_code')}
        >
          {callingCodes}
        </Text>
      </View>
      {withIconResizeHOC(
        isGrey ? icons.arrowMiniDisabled : icons.arrowMini,
        { s: 16, color },
        false,
        part('down_icon'),
      )}
    </Touchable>
  );
}

const { colors, components, sizes, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[1.5]),
    height: '100%',
    minHeight: 44,
  },
});
