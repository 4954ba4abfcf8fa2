import Animated, { SharedTransition } from 'react-native-reanimated';
import type { SharedElementProps } from './types';

const springing = SharedTransition.springify();

export const SharedElement = ({ tag, ...rest }: SharedElementProps) => (
  <Animated.View {...rest} sharedTransitionTag={tag} sharedTransitionStyle={springing} />
);
