import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { AppVectorIcons, clock, LightTheme, Loading, Text, Touchable } from '@/common-ui';
import { toast } from '@/platform/alert';
import { audio, type Progress, type Sound } from '@/platform/audio';
import type { Bubble } from '../bubbles';
import type { Address } from '../outboxSlice';
import { translate } from '../texts';
import { useFile } from './useFile';

/** The one that is heard: two at once are none. */
let heard: Sound | undefined;
function hear(sound: Sound) {
  if (heard !== sound) heard?.pause();
  heard = sound;
  sound.play();
}
function close(sound: Sound) {
  if (heard === sound) heard = undefined;
  sound.close();
}

/** `find` tells where it is, once it is to be heard. */
function useSound(find: () => Promise<string | undefined>) {
  const sound = useRef<Promise<Sound>>(undefined);
  const [progress, setProgress] = useState<Progress>();
  const [isOpening, setOpening] = useState(false);
  function giveUp() {
    sound.current?.then(close, () => undefined);
    sound.current = undefined;
  }
  const leave = useEffectEvent(giveUp);
  useEffect(() => () => leave(), []);

  function fail() {
    giveUp();
    toast({ show: true, message: translate('chat.errorMessage.audioUnplayable') });
  }
  function tell(next: Progress) {
    setProgress(next);
    if (next.hasFailed && sound.current) fail();
  }
  async function open() {
    const address = await find();
    if (!address) throw new Error('It has no address.');
    return audio.open(address, tell);
  }
  async function press() {
    if (isOpening) return;
    setOpening(true);
    try {
      sound.current ??= open();
      const opened = await sound.current;
      if (progress?.isPlaying) return opened.pause();
      hear(opened);
    } catch {
      fail();
    } finally {
      setOpening(false);
    }
  }
  return { progress, isOpening, press };
}

/** A spoken message. A touch plays it, and another one pauses it. */
export function Voice({ bubble, to }: { bubble: Bubble; to: Address }) {
  const { address, toPlay } = useFile(bubble, to);
  const { progress, isOpening, press } = useSound(toPlay);
  const { position = 0, length = 0, isPlaying = false } = progress ?? {};
  return (
    <Touchable
      aria-label={translate(`chat.messagesList.${isPlaying ? 'pause' : 'play'}`)}
      disabled={!address}
      onPress={() => void press()}
      style={styles.voice}
      testID="message_audio"
    >
      <View style={styles.mark}>
        {isOpening ? (
          <Loading size="small" />
        ) : (
          <AppVectorIcons
            type="MaterialIcons"
            name={isPlaying ? 'pause' : 'play-arrow'}
            size={scaled(28)}
            color={colors.primary}
          />
        )}
      </View>
      <Text variants="body" color={colors.grayscale80}>
        {length ? `${clock(position)} / ${clock(length)}` : translate('chat.messagesList.audio')}
      </Text>
    </Touchable>
  );
}

const { colors, radius, space } = LightTheme;
const styles = StyleSheet.create({
  voice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[1]),
    minHeight: 44,
    paddingHorizontal: scaled(space[3]),
    borderRadius: scaled(radius['2xl']),
    backgroundColor: colors.grayscale8,
  },
  mark: { width: scaled(28), alignItems: 'center' },
});
