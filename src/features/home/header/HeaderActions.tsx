import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppCounterSelector, authSelectors, NavigationService } from '@/core';
import { IconButton, LightTheme, withIconResizeHOC } from '@/common-ui';
import { type BuilderName, iconAt } from '@/icons';
import { translate } from '../texts';

type ActionProps = { color: string };

const lookOf = (icon: BuilderName, { color }: ActionProps) => ({
  icon: () => withIconResizeHOC(iconAt(icon), { s: 24, color }),
  containerColor: colors.black4,
});

/** Leads through the sign-in, and back here. */
export const signIn = () =>
  NavigationService.navigate('HomeTab', { isNeedNavigate: true, forceCheckAuthentication: true });

function Notifications(look: ActionProps) {
  const unread = useSelector(AppCounterSelector.getNotificationUnread);
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  return (
    <IconButton
      {...lookOf('notificationCustom', look)}
      badge={isLoggedIn ? unread : 0}
      badgeStyle={styles.badge}
      accessibilityLabel={translate('home.notifications')}
      onPress={() => NavigationService.navigate('notificationListScreen')}
      testID="home_icon_notification"
    />
  );
}

const Scan = (look: ActionProps) => (
  <IconButton
    {...lookOf('scanCustom', look)}
    accessibilityLabel={translate('home.scan')}
    onPress={() => NavigationService.navigate('scanQRCode')}
    testID="home_icon_scan_qrcode"
  />
);

function NfcDevices(look: ActionProps) {
  if (!useSelector(authSelectors.isLoggedIn)) return null;
  return (
    <IconButton
      {...lookOf('nfcDeviceCustom', look)}
      accessibilityLabel={translate('home.nfcDevices')}
      onPress={() => NavigationService.navigate('nfcAllDeviceListScreen', { accountId: '' })}
      testID="home_icon_nfc_device"
    />
  );
}

/** By their names in the layout. */
const known = new Map([
  ['notification', Notifications],
  ['scan-qrcode', Scan],
  ['nfc-device', NfcDevices],
]);

/** The buttons that the layout names, in its order; before them, for a guest, the way in. */
export function HeaderActions({ actions, color }: { actions: string[]; color: string }) {
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const look = { color };
  if (!actions.length) return null;
  return (
    <View style={styles.row}>
      {!isLoggedIn && (
        <IconButton
          {...lookOf('loginCustom', look)}
          accessibilityLabel={translate('home.signIn')}
          onPress={signIn}
          testID="home_icon_login"
        />
      )}
      {actions.map((name, index) => {
        const Action = known.get(name);
        return Action && <Action key={index} {...look} />;
      })}
    </View>
  );
}

const { colors } = LightTheme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: { backgroundColor: colors.palette.danger },
});
