import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { Text } from '../../text';
import { LightTheme } from '../../theme';
import { translate } from '../texts';

type FieldLabelProps = {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  isOptional?: boolean;
  /** A mark that there is more to know. */
  info?: ReactNode;
  /** Characters typed, and how many fit. */
  count?: [typed: number, most: number];
  testID?: string;
  /** Of the words alone, where they have a name of their own. */
  labelID?: string;
};

/** The row above a field. */
export function FieldLabel(props: FieldLabelProps) {
  const { label, labelStyle, style, isOptional, info, count, testID } = props;
  const part = (role: string) => (testID !== undefined ? `${testID}_${role}` : undefined);
  const { labelID = part('label') } = props;
  return (
    <View style={[styles.row, style]}>
      <Text variants="bodyLargeBold" style={[styles.label, labelStyle]} testID={labelID}>
        {label}
      </Text>
      {isOptional && <Text variants="body">{translate('inputs.optional')}</Text>}
      {info && <View style={styles.info}>{info}</View>}
      {count && (
        <Text variants="body" style={styles.count} testID={part('counter')}>
          {count.join('/')}
        </Text>
      )}
    </View>
  );
}

const { colors, space } = LightTheme;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: scaled(space[1.5]),
  },
  label: { flexShrink: 1 },
  info: { marginLeft: scaled(space[1]) },
  count: { marginLeft: 'auto', paddingLeft: space[2], color: colors.secondaryText },
});
