import { useEventListener } from 'expo';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService, type ParamsOf, scaled } from '@/core';
import {
  ControlButton,
  LightTheme,
  useDisAppear,
  useFullScreen,
  useInsets,
  useWhenInFront,
} from '@/common-ui';
import { ControlledVideo } from '@/common-ui/media/ControlledVideo';
import type { VideoPlayer } from '@/platform/video';
import { translate } from '../texts';

type FullVideoProps = ParamsOf<'showVideoFullScreen'> & {
  /** It goes back by itself once it has been seen. */
  closesAtEnd?: boolean;
};

type ToolbarProps = Pick<FullVideoProps, 'onChange' | 'closesAtEnd'> & {
  player: VideoPlayer;
  isFilling: boolean;
  onFill: () => void;
};

function Toolbar({ player, isFilling, onFill, onChange, closesAtEnd }: ToolbarProps) {
  const whenInFront = useWhenInFront();
  // Whichever way it closes, the page that it came from goes on where it stopped.
  useDisAppear(() => onChange?.(player.currentTime));
  useEventListener(player, 'playToEnd', () => {
    if (closesAtEnd) whenInFront(NavigationService.goBack);
  });
  return (
    <View style={styles.toolbar}>
      <ControlButton
        label={translate('close')}
        glyph={{ type: 'AntDesign', name: 'close' }}
        onPress={() => NavigationService.goBack()}
      />
      <ControlButton
        label={translate(isFilling ? 'home.video.fit' : 'home.video.fill')}
        glyph={{
          type: 'MaterialCommunityIcons',
          name: isFilling ? 'fullscreen-exit' : 'fit-to-screen-outline',
        }}
        onPress={onFill}
      />
    </View>
  );
}

/** One video over the whole screen. */
export function FullVideo({ source, seek, ...rest }: FullVideoProps) {
  const [isFilling, setFilling] = useState(false);
  const insets = useInsets();
  useFullScreen({ isVideo: true });
  return (
    <View style={styles.screen}>
      <ControlledVideo
        source={source}
        startAt={seek}
        fit={isFilling ? 'cover' : 'contain'}
        toolbar={(player) => (
          <Toolbar
            {...rest}
            player={player}
            isFilling={isFilling}
            onFill={() => setFilling(!isFilling)}
          />
        )}
        controlsStyle={insets}
      />
    </View>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  toolbar: { flexDirection: 'row', gap: scaled(space[6]) },
});
