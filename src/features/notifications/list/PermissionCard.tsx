import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig, scaled, translate as translateCommon } from '@/core';
import { Button, LightTheme, Text, withIconResizeHOC } from '@/common-ui';
import { translate } from '../texts';

/** For a member whose system shows no messages of the application. */
export function PermissionCard({ onAllow }: { onAllow: () => void }) {
  const [isShown, setShown] = useState(true);
  if (!isShown) return null;
  return (
    <View style={styles.card} testID="NotificationListScreen_noti-permission">
      <View style={styles.words}>
        <View style={styles.badge}>
          {withIconResizeHOC(icons.notificationBellCustom, { s: 24, color: colors.white })}
        </View>
        <Text variants="body" style={styles.text}>
          {translate('notification.grantPermissionConfirmationMessage', {
            tenant: AppConfig.APP_NAME,
          })}
        </Text>
      </View>
      <View style={styles.buttons}>
        <Button type="linked" text={translateCommon('close')} onPress={() => setShown(false)} />
        <Button type="secondary" text={translateCommon('openSettings')} onPress={onAllow} />
      </View>
    </View>
  );
}

const { colors, components, radius, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  card: {
    gap: scaled(space[2]),
    margin: scaled(space[4]),
    marginTop: 0,
    padding: scaled(space[4]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
  },
  words: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
  text: { flex: 1 },
  badge: { padding: scaled(space[2]), borderRadius: 999, backgroundColor: colors.primary },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: scaled(space[2]) },
});
