import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, ImageBase, LightTheme, Text } from '@/common-ui';
import { StoreBadge } from './StoreBadge';
import { isBusiness, nameOf, type Person } from './person';

/** Whom a sheet is about, on a ground that fills its width. */
export const Portrait = ({ person }: { person: Person }) => (
  <View style={styles.person}>
    <ImageBase source={images['avatar-section']} style={styles.ground} />
    <View>
      <Image
        variant="avatar"
        rounded
        source={{ uri: person.imageMedium ?? undefined }}
        style={styles.avatar}
      />
      {isBusiness(person) && <StoreBadge side={32} />}
    </View>
    <Text variants="h5" textAlignCenter>
      {nameOf(person)}
    </Text>
  </View>
);

const { images, space } = LightTheme;
const side = scaledSize.scale(120);
const ground = scaledSize.scale(281);

const styles = StyleSheet.create({
  person: {
    alignItems: 'center',
    justifyContent: 'center',
    height: ground,
    gap: scaled(space[3]),
  },
  ground: { position: 'absolute', width: ground, height: ground },
  avatar: { width: side, height: side },
});
