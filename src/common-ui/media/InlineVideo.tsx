import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ControlledVideo } from './ControlledVideo';
import { FullScreenButton } from './FullScreenButton';
import type { VideoHandle, VideoSource } from './usePlayback';

type InlineVideoProps = {
  ref?: Ref<VideoHandle>;
  source: VideoSource;
  isVisible: boolean;
  hasFullScreen: boolean;
  onError: (message?: string) => void;
  controlsStyle?: StyleProp<ViewStyle>;
};

/** The video of a page, which can go on in full screen. */
const InlineVideo = ({ hasFullScreen, source, ...rest }: InlineVideoProps) => (
  <ControlledVideo
    {...rest}
    source={source}
    toolbar={(player) => hasFullScreen && <FullScreenButton player={player} source={source} />}
  />
);
export default InlineVideo;
