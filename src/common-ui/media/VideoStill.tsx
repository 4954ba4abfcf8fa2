import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Image, type ImageRatios } from '../image';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { translate } from './texts';

type VideoStillProps = {
  thumbnail?: string | null;
  ratio: keyof typeof ImageRatios;
  /** What a screen reader says; "Play" when left out. */
  label?: string | null;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands for a video that plays elsewhere. */
export const VideoStill = ({ thumbnail, ratio, label, onPress, style }: VideoStillProps) => (
  <Touchable aria-label={label || translate('media.play')} onPress={onPress} style={style}>
    <Image source={{ uri: thumbnail ?? undefined }} ratio={ratio} style={styles.picture} />
    <View style={styles.shade}>{withIconResizeHOC(components.icons.playArrow, { s: 80 })}</View>
  </Touchable>
);

const { colors, components, radius } = LightTheme;

const styles = StyleSheet.create({
  picture: { borderRadius: scaled(radius.lg) },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.palette.black + '33',
  },
});
