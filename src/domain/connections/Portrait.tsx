import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { ImageBase, LightTheme, Text } from '@/common-ui';
import { nameOf, type Person } from './person';
import { PersonPicture } from './PersonPicture';

/** Whom a sheet is about, on a ground that fills its width. */
export const Portrait = ({ person }: { person: Person }) => (
  <View style={styles.person}>
    <ImageBase source={images['avatar-section']} style={styles.ground} />
    <PersonPicture person={person} side={120} badgeSide={32} />
    <Text variants="h5" textAlignCenter>
      {nameOf(person)}
    </Text>
  </View>
);

const { images, space } = LightTheme;
const ground = scaledSize.scale(281);

const styles = StyleSheet.create({
  person: {
    alignItems: 'center',
    justifyContent: 'center',
    height: ground,
    paddingHorizontal: scaled(space[4]),
    gap: scaled(space[3]),
  },
  ground: { position: 'absolute', width: ground, height: ground },
});
