import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Image, type ImageSourcePropType } from 'react-native';
import type { IconBuilder, IconPicture } from '@/icons';
import { useNativeDriver } from '../helpers/nativeDriver';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { AppVectorIcons, type GlyphName } from '../vector-icons';

type IconLook = { size: number; color: string };
type Drawing = Pick<IconPicture, '$$typeof'>;
/** An icon of the theme, a drawing function, the name of a glyph, or a picture. */
export type IconSource =
  Drawing | ((look: IconLook) => ReactNode) | GlyphName | ImageSourcePropType;

const isDrawing = (source: object): source is Drawing => '$$typeof' in source;

export const isValidIcon = (source: unknown): source is IconSource =>
  ['string', 'function', 'number'].includes(typeof source) ||
  (typeof source === 'object' &&
    source !== null &&
    ('uri' in source || Array.isArray(source) || isDrawing(source)));

const addressOf = (source: unknown) =>
  typeof source === 'object' && source !== null && 'uri' in source ? source.uri : undefined;

export const isEqualIcon = (a: unknown, b: unknown): boolean =>
  a === b || (addressOf(a) !== undefined && addressOf(a) === addressOf(b));

type IconProps = IconLook & {
  source?: IconSource;
  /** Was chosen for it. Without, an icon of the theme has its own. */
  iconColor?: string;
  /** Whether a picture keeps the colours of its own. */
  useRawColor?: boolean;
};

export function IconBase({ source, size, color, iconColor, useRawColor }: IconProps) {
  const drawTheme = (icon: IconPicture | IconBuilder) =>
    withIconResizeHOC(icon, { s: size, color: iconColor }, true);
  if (typeof source === 'function') {
    const drawn = source({ size, color });
    return typeof drawn === 'string' ? drawTheme(source as IconBuilder) : drawn;
  }
  if (typeof source === 'string')
    return <AppVectorIcons type="MaterialCommunityIcons" name={source} size={size} color={color} />;
  if (!source) return null;
  if (typeof source === 'object' && isDrawing(source)) return drawTheme(source as IconPicture);
  return (
    <Image
      source={source}
      style={{ width: size, height: size, ...(!useRawColor && { tintColor: color }) }}
    />
  );
}

/** Fades the new icon in when it is another one. */
export function CrossFadeIcon(props: IconProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  const shown = useRef(props.source);
  useEffect(() => {
    if (isEqualIcon(shown.current, props.source)) return;
    shown.current = props.source;
    opacity.setValue(0);
    Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver }).start();
  }, [opacity, props.source]);
  return (
    <Animated.View style={{ opacity }}>
      <IconBase {...props} />
    </Animated.View>
  );
}
