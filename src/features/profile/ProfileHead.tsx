import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { authSelectors, scaled, scaledSize } from '@/core';
import { Image, ImageBase, LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { KycBadge } from '@/domain/identity/KycMarks';
import type { StatusLook } from '@/domain/identity/look';
import { type Picture, uriOf } from './picture';
import { translate } from './texts';

type ProfileHeadProps = { picture?: Picture; kyc: StatusLook; onPress: () => void };

/** The member's picture, which a press changes, with the name that is saved. */
export function ProfileHead({ picture, kyc, onPress }: ProfileHeadProps) {
  const account = useSelector(authSelectors.getAccountInformation);
  const saved = useSelector(authSelectors.getAvatarBase64Uri);
  const uri = picture ? uriOf(picture) : saved;
  return (
    <View style={styles.head}>
      <ImageBase source={images['avatar-section']} style={styles.ground} />
      <Touchable
        aria-label={translate('profileDetails.changePicture')}
        onPress={onPress}
        testID="profile_avatar"
      >
        <Image variant="avatar" rounded source={uri ? { uri } : undefined} style={styles.avatar} />
        <View style={styles.camera}>
          {withIconResizeHOC(icons.camera, { s: 18, color: colors.white })}
        </View>
      </Touchable>
      <Text variants="bodyLargeBold" textAlignCenter>
        {`${account?.fname ?? ''} ${account?.lname ?? ''}`.trim()}
      </Text>
      <View>
        <KycBadge kyc={kyc} />
      </View>
    </View>
  );
}

const { colors, components, images, space } = LightTheme;
const { icons } = components;
const side = scaledSize.scale(120);
const ground = scaledSize.scale(281);
const badge = scaled(36);

const styles = StyleSheet.create({
  head: { height: ground, alignItems: 'center', justifyContent: 'center', gap: scaled(space[2]) },
  ground: { position: 'absolute', width: ground, height: ground },
  avatar: { width: side, height: side },
  camera: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: badge,
    height: badge,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: badge / 2,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.primary,
  },
});
