import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, ImageBase, LightTheme, Text, Touchable } from '@/common-ui';

type ProfileCardProps = {
  name: string;
  avatarUrl?: string;
  onPressAvatar?: () => void;
  renderBelowAvatar?: () => ReactNode;
  renderBelowName?: () => ReactNode;
};

/** Stands where the first message will. */
export function ProfileCard({
  name,
  avatarUrl,
  onPressAvatar,
  renderBelowAvatar,
  renderBelowName,
}: ProfileCardProps) {
  const picture = (
    <>
      <Image variant="avatar" rounded source={{ uri: avatarUrl }} style={styles.avatar} />
      {renderBelowAvatar?.()}
    </>
  );
  return (
    <View style={styles.area}>
      <View style={styles.card}>
        <ImageBase source={images['avatar-section']} style={styles.ground} />
        {onPressAvatar ? (
          <Touchable aria-label={name} onPress={onPressAvatar} style={styles.picture}>
            {picture}
          </Touchable>
        ) : (
          picture
        )}
        <View style={styles.name}>
          <Text variants="bodyLargeBold" textAlignCenter>
            {name}
          </Text>
          {renderBelowName?.()}
        </View>
      </View>
    </View>
  );
}

const { colors, images, space } = LightTheme;
const side = scaledSize.scale(280);
const avatar = scaledSize.scale(121);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
  card: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute', width: side, height: side },
  picture: { alignItems: 'center' },
  avatar: { width: avatar, height: avatar },
  name: { position: 'absolute', bottom: scaled(space[1]), width: '100%', alignItems: 'center' },
});
