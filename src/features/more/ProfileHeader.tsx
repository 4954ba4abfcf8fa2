import { StyleSheet, View } from 'react-native';
import { AppConfig, scaled } from '@/core';
import { Button, Image, LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import type { useMoreScreen } from './useMoreScreen';
import { translate } from './texts';

type More = ReturnType<typeof useMoreScreen>;

/** Who is signed in, and how far the member's identity is verified. */
export function ProfileHeader({ more }: { more: More }) {
  const { isLoggedIn, avatar, name, kyc, openKyc } = more;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Image
          variant="avatar"
          rounded
          source={avatar ? { uri: avatar } : undefined}
          style={styles.avatar}
          testID="more-screen_avatar"
        />
        <View style={styles.texts}>
          <Text variants="h5" role="heading" numberOfLines={3} testID="more-screen_name">
            {isLoggedIn ? name : translate('more.welcomeMessage', { appName: AppConfig.APP_NAME })}
          </Text>
          {isLoggedIn ? (
            <Touchable
              reach={10}
              onPress={openKyc}
              style={[styles.badge, { backgroundColor: kyc.fill }]}
              testID="more-screen_kyc_badge"
            >
              {!kyc.note &&
                withIconResizeHOC(icons.moreScreen.security, { s: 14, color: colors.white })}
              <Text variants="caption" color={kyc.color}>
                {translate(kyc.label)}
              </Text>
            </Touchable>
          ) : (
            <Button
              type="secondary"
              size="small"
              text={translate('more.btnSignInOrSignUp')}
              onPress={more.signIn}
              containerStyle={styles.signIn}
              testID="more-screen_sign_in"
            />
          )}
        </View>
      </View>
      {isLoggedIn && !!kyc.note && (
        <Touchable onPress={openKyc} style={styles.note} testID="more-screen_kyc_card">
          {withIconResizeHOC(kyc.icon, { s: 24, color: colors.primary })}
          <Text variants="body" style={styles.texts}>
            {translate(kyc.note)}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const { colors, components, radius, shadows, space } = LightTheme;
const { icons } = components;
const avatarSide = scaled(64);

const styles = StyleSheet.create({
  card: {
    gap: scaled(space[4]),
    marginBottom: scaled(space[6]),
    padding: scaled(space[4]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
    ...shadows[2],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
  texts: { flex: 1 },
  avatar: { width: avatarSide, height: avatarSide },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scaled(space[1]),
    marginTop: scaled(space[2]),
    paddingHorizontal: scaled(space[2]),
    paddingVertical: scaled(space[1]),
    borderRadius: scaled(radius.sm),
  },
  signIn: { alignSelf: 'flex-start', marginTop: scaled(space[2]) },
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
});
