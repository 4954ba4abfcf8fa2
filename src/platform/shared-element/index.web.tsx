import { View } from 'react-native';
import type { SharedElementProps } from './types';

/** A browser's screens don't move, and nothing on them. */
export const SharedElement = ({ tag: _tag, ...rest }: SharedElementProps) => <View {...rest} />;
