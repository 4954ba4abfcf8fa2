import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Image, type ImageSourcePropType } from 'react-native';
import { useNativeDriver } from '../helpers/nativeDriver';
import { AppVectorIcons, type GlyphName } from '../vector-icons';

export type IconLook = { size: number; color: string };
/** A drawing function, the name of a glyph, or a picture. */
export type IconSource = ((look: IconLook) => ReactNode) | GlyphName | ImageSourcePropType;

export const isValidIcon = (source: unknown): source is IconSource =>
  ['string', 'function', 'number'].includes(typeof source) ||
  (typeof source === 'object' && source !== null && ('uri' in source || Array.isArray(source)));

const addressOf = (source: unknown) =>
  typeof source === 'object' && source !== null && 'uri' in source ? source.uri : undefined;

export const isEqualIcon = (a: unknown, b: unknown): boolean =>
  a === b || (addressOf(a) !== undefined && addressOf(a) === addressOf(b));

type IconProps = IconLook & {
  source?: IconSource;
  /** Whether a picture keeps the colours of its own. */
  useRawColor?: boolean;
};

export function IconBase({ source, size, color, useRawColor }: IconProps) {
  if (typeof source === 'function') return source({ size, color });
  if (typeof source === 'string')
    return <AppVectorIcons type="MaterialCommunityIcons" name={source} size={size} color={color} />;
  if (!source) return null;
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
