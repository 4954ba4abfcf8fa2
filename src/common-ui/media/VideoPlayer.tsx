import { useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { os } from '@/platform/os';
import { Image } from '../image';
import { useProportions } from '../image/useProportions';
import { Loading } from '../loading/Loading';
import { later } from '../scene/later';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { AppVectorIcons } from '../vector-icons';
import { showFailure } from './showFailure';
import type { VideoHandle, VideoSource } from './usePlayback';
import { translate } from './texts';

const { colors, radius, space } = LightTheme;
const spinner = () => <Loading absolute color={colors.white} />;
const PlainVideo = later(() => import('./PlainVideo'), spinner);
const InlineVideo = later(() => import('./InlineVideo'), spinner);

type VideoPlayerProps = {
  ref?: Ref<VideoHandle>;
  source: VideoSource;
  /** Shown until the video starts. Of an address, the player takes the proportions. */
  thumbnail?: string | { uri: string };
  /** Whether the place that it stands in is in view: elsewhere it pauses. */
  isVisible?: boolean;
  /** Starts by itself, without the thumbnail. */
  autoPlay?: boolean;
  controls?: boolean;
  disabledIconFullScreen?: boolean;
  backgroundVideo?: string;
  videoContainerStyle?: StyleProp<ViewStyle>;
  androidMediaControlsContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A video that plays where it stands. */
export function VideoPlayer({
  ref,
  source,
  thumbnail,
  isVisible = true,
  autoPlay = false,
  controls = true,
  disabledIconFullScreen = false,
  backgroundVideo = os() === 'android' ? colors.black : colors.black87,
  videoContainerStyle,
  androidMediaControlsContainerStyle,
  testID = 'video',
}: VideoPlayerProps) {
  const [isStarted, setStarted] = useState(autoPlay);
  const aspectRatio = useProportions(typeof thumbnail === 'string' ? thumbnail : undefined);
  const hasOwnControls = os() === 'android' && controls;
  /** Another press tries again. */
  function fail(message?: string) {
    setStarted(false);
    showFailure(message);
  }

  return (
    <View style={{ backgroundColor: backgroundVideo }}>
      <View style={[styles.box, { aspectRatio }, videoContainerStyle]}>
        {isStarted && hasOwnControls && (
          <InlineVideo
            ref={ref}
            source={source}
            isVisible={isVisible}
            hasFullScreen={!disabledIconFullScreen}
            onError={fail}
            controlsStyle={androidMediaControlsContainerStyle}
          />
        )}
        {isStarted && !hasOwnControls && (
          <PlainVideo
            ref={ref}
            source={source}
            isVisible={isVisible}
            hasControls={controls}
            onError={fail}
            testID={testID}
          />
        )}
        {!isStarted && (
          <View style={styles.cover} testID={`${testID}_thumbnail`}>
            <Image
              source={typeof thumbnail === 'string' ? { uri: thumbnail } : thumbnail}
              style={styles.picture}
              testID={`${testID}_thumbnail_image`}
            />
            <Touchable
              aria-label={translate('media.play')}
              onPress={() => setStarted(true)}
              style={styles.play}
              testID={`${testID}_thumbnail_press_play`}
            >
              <AppVectorIcons
                type="MaterialIcons"
                name="play-arrow"
                size={playSize}
                color={colors.white}
              />
            </Touchable>
          </View>
        )}
      </View>
    </View>
  );
}

const playSize = scaled(space[12]);

const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden' },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFill, borderWidth: 0, borderRadius: radius.none },
  // Stays in sight on a white picture.
  play: { borderRadius: playSize, backgroundColor: colors.black38 },
});
