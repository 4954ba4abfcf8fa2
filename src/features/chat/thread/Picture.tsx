import { StyleSheet } from 'react-native';
import { NavigationService, scaled } from '@/core';
import { ImageBase, LightTheme, Touchable } from '@/common-ui';
import type { Bubble } from '../bubbles';
import type { Address } from '../outboxSlice';
import { translate } from '../texts';
import { useFile } from './useFile';
import { useFit } from './useFit';

/** A picture in a thread. A touch shows it by itself. */
export function Picture({ bubble, to }: { bubble: Bubble; to: Address }) {
  const { address: uri } = useFile(bubble, to);
  const size = useFit(uri);
  const isRemote = /^https?:/.test(uri ?? '');
  return (
    <Touchable
      role="button"
      aria-label={translate('chat.messagesList.photo')}
      disabled={!uri}
      onPress={() => NavigationService.navigate('imageFullScreen', { source: { uri } })}
      testID="message_picture"
    >
      <ImageBase
        source={{ uri: (isRemote && bubble.thumbnail) || uri }}
        resizeMode="cover"
        style={[styles.picture, size]}
      />
    </Touchable>
  );
}

const { colors, radius } = LightTheme;
const styles = StyleSheet.create({
  picture: { borderRadius: scaled(radius.xl), backgroundColor: colors.background },
});
