import { StyleSheet } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { ImageBase, LightTheme, Touchable, type TouchableProps } from '@/common-ui';

type PictureTileProps = TouchableProps & { ground: keyof typeof LightTheme.images };

/** A wide tile that leads on, with a picture for its ground. */
export const PictureTile = ({ ground, children, style, ...rest }: PictureTileProps) => (
  <Touchable {...rest} role="button" style={[styles.tile, style]}>
    <ImageBase
      source={LightTheme.images[ground]}
      resizeMode="stretch"
      style={StyleSheet.absoluteFill}
    />
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scaledSize.verticalScale(120),
    borderRadius: scaled(LightTheme.radius['2xl']),
    overflow: 'hidden',
    // What stands on it can be read before the picture is there.
    backgroundColor: LightTheme.colors.primary,
  },
});
