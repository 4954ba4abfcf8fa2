import type { ComponentProps } from 'react';
import Animated, { type AnimatedProps, SharedTransition } from 'react-native-reanimated';
import type { ViewProps } from 'react-native';
import { Image } from '.';

/** Its place and its size spring to the new ones. */
export const ImageCustomTransition = SharedTransition.springify();

type ImageTransitionProps = ComponentProps<typeof Image> &
  Pick<
    AnimatedProps<ViewProps>,
    'entering' | 'exiting' | 'layout' | 'sharedTransitionTag' | 'sharedTransitionStyle'
  >;

/** A picture that moves in, out, or over to the screen that shows it next. */
export const ImageTransition = ({
  entering,
  exiting,
  layout,
  sharedTransitionTag,
  sharedTransitionStyle,
  ...picture
}: ImageTransitionProps) => (
  <Animated.View {...{ entering, exiting, layout, sharedTransitionTag, sharedTransitionStyle }}>
    <Image {...picture} />
  </Animated.View>
);
