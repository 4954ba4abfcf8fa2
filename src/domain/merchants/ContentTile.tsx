import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { Image } from '@/common-ui/image';
import { Text } from '@/common-ui/text';
import { LightTheme } from '@/common-ui/theme';
import { Touchable } from '@/common-ui/touchable';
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
