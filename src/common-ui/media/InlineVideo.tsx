import { ControlledVideo } from './ControlledVideo';
import { FullScreenButton } from './FullScreenButton';
import type { VideoSource } from './usePlayback';

type InlineVideoProps = {
  source: VideoSource;
  isVisible: boolean;
  hasFullScreen: boolean;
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
