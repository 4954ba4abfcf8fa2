import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { Image, LightTheme, Text, Touchable } from '@/common-ui';
import { type ContentGroup, isWeeklySpecial } from './contentGroups';

type ContentTileProps = {
  group: ContentGroup;
  onPress: () => void;
  /** Width to height of its picture. */
  aspectRatio: number;
  numberOfLines: number;
  style?: StyleProp<ViewStyle>;
};

/** The picture and the name of a group of content. */
export const ContentTile = ({
  group,
  onPress,
  aspectRatio,
  numberOfLines,
  style,
}: ContentTileProps) => (
  <Touchable onPress={onPress} style={[styles.tile, style]}>
    <Image
      source={isWeeklySpecial(group) ? images.weekly_special : { uri: group.imageUrl ?? undefined }}
      style={{ aspectRatio }}
    />
    <Text variants="body" textAlignCenter numberOfLines={numberOfLines}>
      {group.name}
    </Text>
  </Touchable>
);

const { images, space } = LightTheme;

const styles = StyleSheet.create({ tile: { gap: scaled(space[1]) } });
