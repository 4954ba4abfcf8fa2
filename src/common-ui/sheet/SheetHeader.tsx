import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize, translate } from '@/core';
import { scaleXStyleRTL } from '../helpers/direction';
import { makeTestAttributes } from '../helpers/testAttributes';
import { IconButton } from '../icon-button';
import { Text } from '../text';
import { LightTheme } from '../theme';

export type SheetHeaderProps = {
  title?: string;
  /** The button that closes it is a cross; an arrow back when left out. */
  hasIconClose?: boolean;
  onClose: () => void;
  /** Across from the close button. */
  right?: ReactNode;
  testIDs?: { row?: string; close?: string; title?: string };
};

/** A sheet's first line: the button that closes it, and its title in the middle. */
export function SheetHeader({
  title,
  hasIconClose = false,
  onClose,
  right,
  testIDs = {},
}: SheetHeaderProps) {
  return (
    <View style={styles.row} {...(testIDs.row && makeTestAttributes(testIDs.row))}>
      <View style={styles.side}>
        <IconButton
          icon={hasIconClose ? 'close' : components.icons.backIcon}
          accessibilityLabel={translate(hasIconClose ? 'close' : 'back')}
          size={24}
          isFixSize
          iconColor={colors.black87}
          onPress={onClose}
          style={!hasIconClose && { transform: [{ scaleX: scaleXStyleRTL() }] }}
          testID={testIDs.close}
        />
      </View>
      <Text
        variants="h5"
        role="heading"
        textAlignCenter
        numberOfLines={2}
        style={styles.title}
        testID={testIDs.title}
      >
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

const { colors, components, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaledSize.verticalScale(56),
    paddingHorizontal: scaled(space[2.5]),
  },
  // As wide on both sides, so that the title is in the middle.
  side: { minWidth: scaled(44), alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { flex: 1 },
});
