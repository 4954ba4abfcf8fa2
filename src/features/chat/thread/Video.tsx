import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { scaled } from '@/core';
import {
  FullScreenImageDrawer,
  ImageBase,
  LightTheme,
  Loading,
  Touchable,
  withIconResizeHOC,
} from '@/common-ui';
import { media } from '@/platform/media';
import type { Bubble } from '../bubbles';
import type { Address } from '../outboxSlice';
import { translate } from '../texts';
import { useFile } from './useFile';
import { useFit } from './useFit';

/** Made once for each video. */
const stills = new Map<string, Promise<string | undefined>>();

function useStill(address: string | undefined) {
  const [still, setStill] = useState<string>();
  useEffect(() => {
    if (!address) return;
    const made = stills.get(address) ?? media.stillOf(address).catch(() => undefined);
    stills.set(address, made);
    void made.then(setStill);
  }, [address]);
  return still;
}

/** A video in a thread. A touch plays it over the whole screen. */
export function Video({ bubble, to }: { bubble: Bubble; to: Address }) {
  const { address, toPlay } = useFile(bubble, to);
  const still = useStill(address);
  const size = useFit(still);
  const navigation = useNavigation();
  const [isOpening, setOpening] = useState(false);
  const [played, setPlayed] = useState<string>();

  async function open() {
    setOpening(true);
    const found = await toPlay();
    setOpening(false);
    if (navigation.isFocused()) setPlayed(found);
  }
  return (
    <>
      <Touchable
        role="button"
        aria-label={translate('chat.messagesList.video')}
        disabled={!address || isOpening}
        onPress={() => void open()}
        testID="message_video"
      >
        <ImageBase source={{ uri: still }} resizeMode="cover" style={[styles.still, size]} />
        <View style={styles.play}>
          {isOpening ? <Loading /> : withIconResizeHOC(icons.videoPlay, { s: 64 })}
        </View>
      </Touchable>
      <FullScreenImageDrawer
        isDrawerOpen={!!played}
        onClose={() => setPlayed(undefined)}
        listContent={[{ type: 'VIDEO', fileMp4: played, thumbnail: still }]}
        total={0}
      />
    </>
  );
}

const { colors, components, radius } = LightTheme;
const { icons } = components;
const styles = StyleSheet.create({
  still: { borderRadius: scaled(radius.xl), backgroundColor: colors.background },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
