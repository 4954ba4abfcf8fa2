import { NavigationService } from '@/core';
import type { VideoPlayer } from '@/platform/video';
import { useIsMounted } from '../hooks/useIsMounted';
import { ControlButton } from './ControlButton';
import { seek, type VideoSource } from './usePlayback';
import { translate } from './texts';

declare module '@/core' {
  interface RouteParams {
    showVideoFullScreen: {
      source: VideoSource;
      /** Where to go on, in seconds. */
      seek?: number;
      /** Told where it stopped, once the player closes. */
      onChange?: (seconds: number) => void;
    };
  }
}

/** Goes on with a video on a screen of its own, and here again when that closes. */
export function FullScreenButton({ player, source }: { player: VideoPlayer; source: VideoSource }) {
  const isMounted = useIsMounted();
  return (
    <ControlButton
      label={translate('media.fullScreen')}
      glyph={{ type: 'MaterialCommunityIcons', name: 'fullscreen' }}
      onPress={() => {
        player.pause();
        NavigationService.navigateWithoutAuthentication('showVideoFullScreen', {
          source,
          seek: player.currentTime,
          onChange(seconds: number) {
            // Its row may have left the list meanwhile: whoever asks anything of its player then ends the application.
            if (!isMounted()) return;
            seek(player, seconds);
            player.play();
          },
        });
      }}
    />
  );
}
