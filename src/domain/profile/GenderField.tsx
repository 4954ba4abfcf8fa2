import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, SelectionChip, Text, withIconResizeHOC } from '@/common-ui';
import { translate } from './texts';

const { colors, components, space } = LightTheme;
const { icons } = components;

const genders = [
  { key: 'male', icon: icons.maleCustom },
  { key: 'female', icon: icons.femaleCustom },
  { key: 'notTold', icon: undefined },
] as const;

/** As the server counts them in a member's record. */
export const Gender = { male: 0, female: 1, notTold: -1 } as const;

const plainInk = { chosen: colors.primary, resting: colors.grayscale60 };
const inkOnColor = { chosen: colors.black87, resting: colors.white };

type GenderFieldProps<Value> = {
  /** What the server calls each of them: its operations differ. */
  values: Record<(typeof genders)[number]['key'], Value>;
  value: Value | undefined;
  onChange: (value: Value) => void;
  disabled?: boolean;
  messageError?: string;
  /** Stands on the tenant's coloured ground. */
  isOnColor?: boolean;
  testID: string;
};

export const GenderField = <Value extends string | number>({
  values,
  value,
  onChange,
  disabled,
  messageError,
  isOnColor = false,
  testID,
}: GenderFieldProps<Value>) => (
  <View style={styles.field} testID={testID}>
    <Text
      variants="bodyLargeBold"
      color={isOnColor ? colors.white : undefined}
      testID={`${testID}-label`}
    >
      {translate('gender.title')}
    </Text>
    <View style={styles.row} testID={`${testID}-list-gender`}>
      {genders.map(({ key, icon }) => {
        const isChosen = values[key] === value;
        const id = `${testID}-gender-item-${values[key]}`;
        const color = (isOnColor ? inkOnColor : plainInk)[isChosen ? 'chosen' : 'resting'];
        return (
          <SelectionChip
            key={key}
            text={translate(`gender.${key}`)}
            leading={icon && withIconResizeHOC(icon, { s: 24, color }, false, `${id}-icon`)}
            focused={isChosen}
            disabled={disabled}
            onPress={() => onChange(values[key])}
            // All of them look the same, and can be read, where they can't be changed.
            style={[
              styles.chip,
              isChosen ? styles.chosen : styles.resting,
              isOnColor && (isChosen ? styles.chosenOnColor : styles.onColor),
            ]}
            textStyle={{ color: isOnColor || isChosen ? color : colors.grayscale80 }}
            testID={id}
            labelID={`${id}-label`}
          />
        );
      })}
    </View>
    {!!messageError && (
      <Text role="alert" variants="body" color={colors.error} testID={`${testID}_message_error`}>
        {messageError}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: scaled(space[2]) },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(space[2]) },
  chip: { minWidth: scaled(80), minHeight: scaled(48) },
  chosen: { borderColor: colors.primary },
  resting: { borderColor: colors.grayscale12 },
  onColor: { borderColor: colors.white, backgroundColor: colors.transparent },
  chosenOnColor: { borderColor: colors.white, backgroundColor: colors.white },
});
