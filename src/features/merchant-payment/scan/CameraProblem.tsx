import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Button, LightTheme, Text, withIconResizeHOC } from '@/common-ui';
import type { PermissionStatus } from '@/platform/permissions';
import { translate } from '../texts';

type CameraProblemProps = { status: PermissionStatus; onOpenSettings: () => void };

/** In place of the camera's picture: why there is none. */
export function CameraProblem({ status, onOpenSettings }: CameraProblemProps) {
  const isMissing = status === 'unavailable';
  return (
    <View style={styles.column}>
      <View style={styles.badge}>
        {withIconResizeHOC(icons.cameraDisabledCustom, { s: iconSizes[5], color: colors.black })}
      </View>
      <Text variants="body" fontSize={16} color={colors.white} textAlignCenter style={styles.text}>
        {translate(isMissing ? 'payment.scanQr.noCamera' : 'payment.scanQr.permissionRequire')}
      </Text>
      {!isMissing && <Button text={translate('openSettings')} onPress={onOpenSettings} />}
    </View>
  );
}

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
