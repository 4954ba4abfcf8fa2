import type { MemoExoticComponent, ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface IconParameters {
  color?: string;
  width?: number;
  height?: number;
}

/** Gives the SVG text of an icon in a colour and a size, for `SvgText` to draw. */
export type IconBuilder = (parameters: IconParameters) => string;

export interface PictureProps {
  width?: number;
  height?: number;
  fill?: string;
  testID?: string;
  accessibilityLabel?: string;
}

/** An icon that draws itself. It's an object, so that nobody mistakes it for a builder. */
export type IconPicture = MemoExoticComponent<(props: PictureProps) => ReactElement | null>;

export interface SvgTextProps {
  /** A whole SVG document. */
  text: string;
  /** The box to draw in; without one, the picture has the size that its svg element states. */
  width?: number;
  height?: number;
  /** How the picture takes the box: whole and centred, or stretched to its edges. */
  fit?: 'contain' | 'fill';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}
