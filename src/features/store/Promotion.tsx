import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, scaledSize } from '@/core';
import {
  Image,
  ImageBase,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  Touchable,
  VideoStill,
} from '@/common-ui';
import { MediaType, type Post } from '@/domain/merchants/post';
import { useAvatar } from '@/features/sign-in/offers';
import { translate } from './texts';

/** What a post shows, cut to a square. A press shows all of it. */
function PromotionMedia({ post }: { post: Post }) {
  const { mediaType, thumbMedia, rawFile, comment, fullName } = post;
  if (mediaType === MediaType.video)
    return (
      <VideoStill
        thumbnail={thumbMedia}
        ratio="oneToOne"
        onPress={() =>
          rawFile &&
          NavigationService.navigateWithoutAuthentication('fullScreenVideo', { fileMp4: rawFile })
        }
      />
    );
  if (!thumbMedia) return null;
  const source = { uri: thumbMedia };
  return (
    <Touchable
      aria-label={`${translate('show')}: ${comment || fullName || ''}`}
      onPress={() =>
        NavigationService.navigateWithoutAuthentication('imageViewFullScreen', { source })
      }
    >
      <ImageBase source={source} ratio="oneToOne" style={styles.picture} />
    </Touchable>
  );
}

/** What the store has posted. */
export function Promotion({ post }: { post: Post }) {
  const { fullName, timeAgo, comment } = post;
  const avatar = useAvatar(post.fkUser);
  return (
    <View style={styles.post}>
      <View style={styles.author}>
        <Image
          variant="avatar"
          rounded
          source={avatar ? { uri: avatar } : undefined}
          thumbnail={images['image-default']}
          style={styles.avatar}
        />
        <View style={styles.names}>
          <Text variants="bodyLargeBold" numberOfLines={1}>
            {fullName}
          </Text>
          <Text variants="bodyLarge" color={colors.grayscale60}>
            {timeAgo}
          </Text>
        </View>
      </View>
      {!!comment && (
        <Text variants="bodyLarge" color={colors.grayscale80}>
          {comment}
        </Text>
      )}
      <PromotionMedia post={post} />
    </View>
  );
}

const { Item } = SkeletonPlaceholder;

export const PromotionPlaceholder = () => (
  <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.post}>
    <Item style={styles.author}>
      <Item style={styles.avatar} borderRadius={side / 2} />
      <Item style={styles.names}>
        <Item width="60%" height={20} />
        <Item width="30%" height={18} />
      </Item>
    </Item>
    <Item width="100%" height={48} />
    <Item width="100%" style={styles.square} />
  </SkeletonPlaceholder>
);

const { colors, images, radius, space } = LightTheme;
const side = scaledSize.scale(56);

const styles = StyleSheet.create({
  post: {
    gap: scaled(space[3]),
    paddingHorizontal: scaled(space[4]),
    paddingBottom: scaled(space[5]),
    backgroundColor: colors.white,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
  avatar: { width: side, height: side },
  names: { flex: 1, gap: scaled(space[0.5]) },
  picture: { borderRadius: scaled(radius.lg) },
  square: { aspectRatio: 1 },
});
