import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, ImageBase, LightTheme, Text } from '@/common-ui';

/** Stands where the first message will. */
export const ProfileCard = ({ name, avatarUrl }: { name: string; avatarUrl?: string }) => (
  <View style={styles.area}>
    <View style={styles.card}>
      <ImageBase source={images['avatar-section']} style={styles.ground} />
      <Image variant="avatar" rounded source={{ uri: avatarUrl }} style={styles.avatar} />
      <Text variants="bodyLargeBold" textAlignCenter style={styles.name}>
        {name}
      </Text>
    </View>
  </View>
);

const { colors, images, space } = LightTheme;
const side = scaledSize.scale(280);
const avatar = scaledSize.scale(121);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
  card: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute', width: side, height: side },
  avatar: { width: avatar, height: avatar },
  name: { position: 'absolute', bottom: scaled(space[1]), width: '100%' },
});
