import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Text } from '../text';
import { LightTheme } from '../theme';

type DetailProps = {
  label: string;
  value: string | null | undefined;
  /** Its label stands there without a value, too. */
  staysEmpty?: boolean;
  /** Of the value. */
  color?: string;
  testID: string;
  /** Of the label, where it has a name of its own. */
  labelID?: string;
};

/** A line of the details; without a value there is none, as a rule. */
export function Detail(props: DetailProps) {
  const { label, value, staysEmpty, color, testID, labelID = `${testID}_label` } = props;
  const text = value?.trim();
  if (!text && !staysEmpty) return null;
  return (
    <View style={styles.detail} testID={testID}>
      <Text variants="bodyLarge" color={colors.secondaryText} style={styles.label} testID={labelID}>
        {label}
      </Text>
      <Text
        variants="bodyLargeBold"
        color={color}
        numberOfLines={100}
        ellipsizeMode="head"
        style={styles.value}
        testID={`${testID}_value`}
      >
        {text}
      </Text>
    </View>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  detail: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(space[4]) },
  label: { minWidth: '20%', maxWidth: '50%' },
  // The rest of the line, however long a word there is in it.
  value: { flex: 1, minWidth: 0, textAlign: 'right' },
});
