import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, useRouteParams } from '@/core';
import { ControlButton, LightTheme, useDisAppear, useFullScreen, useInsets } from '@/common-ui';
import { ControlledVideo } from '@/common-ui/media/ControlledVideo';
import type { VideoPlayer } from '@/platform/video';
import { translate } from '../texts';

type ToolbarProps = { player: VideoPlayer; isFilling: boolean; onFill: () => void };

function Toolbar({ player, isFilling, onFill }: ToolbarProps) {
  const { onChange } = useRouteParams<'showVideoFullScreen'>();
  // Whichever way it closes, the page that it came from goes on where it stopped.
  useDisAppear(() => onChange?.(player.currentTime));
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
export default function VideoFullScreen() {
  const { source, seek } = useRouteParams<'showVideoFullScreen'>();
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
          <Toolbar player={player} isFilling={isFilling} onFill={() => setFilling(!isFilling)} />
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
