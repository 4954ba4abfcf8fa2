import { NavigationService } from '@/core';
import type { VideoPlayer } from '@/platform/video';
import { ControlButton } from './ControlButton';
import { seek, type VideoSource } from './usePlayback';
import { translate } from './texts';

/** Goes on with a video on a screen of its own, and here again when that closes. */
export const FullScreenButton = ({
  player,
  source,
}: {
  player: VideoPlayer;
  source: VideoSource;
}) => (
  <ControlButton
    label={translate('media.fullScreen')}
    glyph={{ type: 'MaterialCommunityIcons', name: 'fullscreen' }}
    onPress={() => {
      player.pause();
      NavigationService.navigateWithoutAuthentication('showVideoFullScreen', {
        source,
        seek: player.currentTime,
        onChange(seconds: number) {
          seek(player, seconds);
          player.play();
        },
      });
    }}
  />
);
