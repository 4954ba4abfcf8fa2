import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, translate } from '@/core';
import { Button, LightTheme, Text, withIconResizeHOC } from '@/common-ui';

type CameraProblemProps = {
  text: string;
  /** Left out where no setting helps. */
  onOpenSettings?: () => void;
  children?: ReactNode;
};

/** In place of the camera's picture: why there is none. */
export const CameraProblem = ({ text, onOpenSettings, children }: CameraProblemProps) => (
  <View style={styles.column}>
    <View style={styles.badge}>
      {withIconResizeHOC(icons.cameraDisabledCustom, { s: iconSizes[5], color: colors.black })}
    </View>
    <Text variants="body" fontSize={16} color={colors.white} textAlignCenter style={styles.text}>
      {text}
    </Text>
    {!!onOpenSettings && <Button text={translate('openSettings')} onPress={onOpenSettings} />}
    {children}
  </View>
);

const { colors, components, iconSizes, radius, sizes, space } = LightTheme;
const { icons } = components;
const side = scaled(sizes[18]);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: scaled(space[6]), paddingHorizontal: scaled(space[10]) },
  badge: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.background,
  },
  text: { lineHeight: scaled(20) },
});
