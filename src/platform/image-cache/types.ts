import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export type CachedImageProps = {
  source?: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  /** Takes the place of every colour in the picture. */
  tintColor?: string;
  blurRadius?: number;
  priority?: 'low' | 'normal' | 'high';
  /** Nothing of it is left on the device's disk. */
  isPrivate?: boolean;
  /** It fills its box, can be looked at more closely, and keeps what only shows then. */
  isZoomable?: boolean;
  onLoad?: () => void;
  onError?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};
