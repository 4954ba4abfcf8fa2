import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, LightTheme, Text } from '@/common-ui';

type PartyProps = {
  image?: string | number | null;
  thumbnail?: string | null;
  isMember?: boolean;
  /** Whether the name stands beside the picture, in place of below it. */
  isRow?: boolean;
  name?: string | null;
  lines?: { text?: string | null; testID?: string }[];
  testIDs?: { whole?: string; image?: string; name?: string };
};

/** Whoever had the money, or gave it. */
export const Party = ({
  image,
  thumbnail,
  isMember,
  isRow,
  name,
  lines = [],
  testIDs,
}: PartyProps) => (
  <View style={[styles.party, isRow && styles.row]} testID={testIDs?.whole}>
    <Image
      source={typeof image === 'string' ? { uri: image } : (image ?? {})}
      thumbnail={thumbnail ? { uri: thumbnail } : undefined}
      variant={isMember ? 'avatar' : 'default'}
      rounded
      style={styles.picture}
      testID={testIDs?.image}
    />
    <Text
      variants="h6"
      textAlignCenter={!isRow}
      style={isRow && styles.beside}
      testID={testIDs?.name}
    >
      {name}
    </Text>
    {lines.map(
      ({ text, testID }, index) =>
        !!text && (
          <Text
            key={index}
            variants="body"
            color={colors.secondaryText}
            textAlignCenter
            numberOfLines={2}
            testID={testID}
          >
            {text}
          </Text>
        ),
    )}
  </View>
);

const { colors, sizes, space } = LightTheme;
const side = scaledSize.moderateScale(sizes[16]);

const styles = StyleSheet.create({
  party: { alignItems: 'center', gap: scaled(space[1]) },
  row: { flexDirection: 'row', gap: scaled(space[4]) },
  // A long name wraps beside the picture.
  beside: { flexShrink: 1 },
  picture: { width: side, height: side, marginBottom: scaled(space[1]) },
});
