import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import type { StatusLook } from './look';
import { translate } from './texts';

/** How far the member's identity is verified. */
export const KycBadge = ({ kyc }: { kyc: StatusLook }) => (
  <View style={[styles.badge, { backgroundColor: kyc.fill }]}>
    {!kyc.note && withIconResizeHOC(icons.moreScreen.security, { s: 14, color: colors.white })}
    <Text variants="caption" color={kyc.color}>
      {translate(kyc.label)}
    </Text>
  </View>
);

type KycNoteProps = {
  kyc: StatusLook;
  /** The status is still being asked for: the note only has its place. */
  isToCome?: boolean;
  onPress: () => void;
  testID: string;
};

/** What the member can do about it; nothing where nothing is left to do. */
export const KycNote = ({ kyc, isToCome, onPress, testID }: KycNoteProps) =>
  !!kyc.note && (
    <Touchable
      aria-hidden={isToCome}
      disabled={isToCome}
      onPress={onPress}
      style={[styles.note, isToCome && styles.toCome]}
      testID={testID}
    >
      {withIconResizeHOC(kyc.icon, { s: 24, color: colors.primary })}
      <Text variants="body" color={colors.primary} style={styles.text}>
        {translate(kyc.note)}
      </Text>
    </Touchable>
  );

const { colors, components, radius, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scaled(space[1]),
    paddingHorizontal: scaled(space[2]),
    paddingVertical: scaled(space[1]),
    borderRadius: 999,
  },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    minHeight: 44,
    paddingHorizontal: scaled(space[3]),
    paddingVertical: scaled(space[2]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.primaryOpacity8,
  },
  toCome: { opacity: 0 },
  text: { flex: 1 },
});
