import { StyleSheet, View } from 'react-native';
import { AppConfig, scaled } from '@/core';
import { Button, Image, LightTheme, Loading, Text, Touchable } from '@/common-ui';
import { KycBadge, KycNote } from '@/domain/identity/KycMarks';
import type { useMoreScreen } from './useMoreScreen';
import { translate } from './texts';

type More = ReturnType<typeof useMoreScreen>;

/** Who is signed in, and how far the member's identity is verified. */
export function ProfileHeader({ more }: { more: More }) {
  const { isLoggedIn, avatar, name, kyc, isKycToCome, openKyc } = more;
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
              disabled={isKycToCome}
              onPress={openKyc}
              style={styles.badge}
              testID="more-screen_kyc_badge"
            >
              <View style={isKycToCome && styles.toCome} aria-hidden={isKycToCome}>
                <KycBadge kyc={kyc} />
              </View>
              {isKycToCome && (
                <Loading
                  absolute
                  size="small"
                  style={styles.spinner}
                  testID="more-screen_kyc_loading"
                />
              )}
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
      {isLoggedIn && (
        <KycNote kyc={kyc} isToCome={isKycToCome} onPress={openKyc} testID="more-screen_kyc_card" />
      )}
    </View>
  );
}

const { colors, radius, shadows, space } = LightTheme;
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
  badge: { alignSelf: 'flex-start', marginTop: scaled(space[2]) },
  // The badge has its place already.
  toCome: { opacity: 0 },
  spinner: { alignItems: 'flex-start' },
  signIn: { alignSelf: 'flex-start', marginTop: scaled(space[2]) },
});
