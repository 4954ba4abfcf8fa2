import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { scaled } from '@/core';
import {
  Image,
  ImageSharedTransitionTag,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  useProportions,
  VideoPlayer,
} from '@/common-ui';
import { MediaType, type Post } from '@/domain/merchants/post';
import { useAvatar } from '@/features/sign-in/offers';
import { SharedElement } from '@/platform/shared-element';
import { StoryText } from './StoryText';

const Photo = ({ address }: { address: string }) => (
  <SharedElement tag={ImageSharedTransitionTag}>
    <Image
      source={{ uri: address }}
      style={[styles.photo, { aspectRatio: useProportions(address) }]}
    />
  </SharedElement>
);

type StoryItemProps = {
  story: Post;
  /** Whether all of it is in sight: elsewhere its video pauses. */
  isVisible: boolean;
};

/** Behind another tab or screen it pauses too. */
function Video({ story: { videoUrl, videoThumbnail }, isVisible }: StoryItemProps) {
  const isInFront = useIsFocused();
  return (
    <VideoPlayer
      source={{ uri: videoUrl ?? '' }}
      thumbnail={videoThumbnail ? { uri: videoThumbnail } : undefined}
      isVisible={isVisible && isInFront}
    />
  );
}

export const StoryItem = memo(function StoryItem({ story, isVisible }: StoryItemProps) {
  const { fullName, timeAgo, comment, mediaType, thumbMedia, videoUrl } = story;
  const avatar = useAvatar(story.fkUser);
  const isVideo = mediaType === MediaType.video;
  return (
    <View style={styles.story}>
      <View style={styles.author}>
        <Image
          variant="avatar"
          rounded
          source={avatar ? { uri: avatar } : undefined}
          style={styles.avatar}
        />
        <View style={styles.names}>
          <Text variants="bodyLargeBold" numberOfLines={1}>
            {fullName}
          </Text>
          <Text variants="body" fontSize={12} color={colors.black60}>
            {timeAgo}
          </Text>
        </View>
      </View>
      {/* The list gives a story the place of one that has gone: what was opened or played there ends. */}
      {!!comment && <StoryText key={comment}>{comment}</StoryText>}
      {isVideo && !!videoUrl && <Video key={videoUrl} story={story} isVisible={isVisible} />}
      {!isVideo && !!thumbMedia && <Photo address={thumbMedia} />}
    </View>
  );
});

export const StoryItemPlaceholder = () => (
  <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.story}>
    <SkeletonPlaceholder.Item style={styles.author}>
      <SkeletonPlaceholder.Item style={styles.avatar} borderRadius={side / 2} />
      <SkeletonPlaceholder.Item width="40%" height={20} />
    </SkeletonPlaceholder.Item>
    <SkeletonPlaceholder.Item width="100%" height={16} />
    <SkeletonPlaceholder.Item width="100%" height={scaled(223)} />
  </SkeletonPlaceholder>
);

const { colors, radius, space } = LightTheme;
const side = scaled(space[10]);

const styles = StyleSheet.create({
  story: {
    gap: scaled(space[2]),
    paddingHorizontal: scaled(space[4]),
    marginBottom: scaled(space[6]),
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
  avatar: { width: side, height: side },
  names: { flex: 1 },
  photo: { width: '100%', borderRadius: scaled(radius.lg) },
});
