import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { LightTheme } from '../../theme';
import { alpha } from '../../theme/alpha';
import { Touchable } from '../../touchable';
import { withIconResizeHOC } from '../../icon/withIconResizeHOC';

type FilterButtonProps = {
  label: string;
  /** Whether the search leaves something out. */
  isNarrowed: boolean;
  onPress: () => void;
  /** Behind the glyph. */
  children?: ReactNode;
  testID?: string;
};

/** Opens what narrows a search, at the end of its `SearchRow`. */
export const FilterButton = ({
  label,
  isNarrowed,
  onPress,
  children,
  testID,
}: FilterButtonProps) => (
  <Touchable
    aria-label={label}
    onPress={onPress}
    style={[styles.button, isNarrowed && styles.narrowed]}
    testID={testID}
  >
    {withIconResizeHOC(components.icons.filterIconCustom, {
      s: 24,
      color: isNarrowed ? colors.primary : colors.grayscale60,
    })}
    {children}
  </Touchable>
);

const { colors, components, radius, space } = LightTheme;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[1]),
    marginLeft: scaled(space[2]),
    height: scaled(48),
    paddingHorizontal: scaled(space[3]),
    borderWidth: 1,
    borderColor: colors.grayscale12,
    borderRadius: radius.full,
  },
  narrowed: { borderColor: colors.transparent, backgroundColor: alpha(colors.primary, 0.12) },
});
