import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Text } from '../text';
import { LightTheme } from '../theme';

type NoteProps = { isWarning?: boolean; children: ReactNode; testID?: string };

/** Something worth knowing, beside what the member is about to do. */
export const Note = ({ isWarning = false, children, testID }: NoteProps) => (
  <View style={[styles.note, isWarning && styles.warning]}>
    {withIconResizeHOC(isWarning ? icons.warningIcon2 : icons.toastInformation, { s: 20 })}
    <Text variants="body" style={styles.text} testID={testID}>
      {children}
    </Text>
  </View>
);

const { colors, components, radius, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    padding: scaled(space[3]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.info8,
  },
  warning: { backgroundColor: colors.warning8 },
  text: { flex: 1 },
});
