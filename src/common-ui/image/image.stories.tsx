import { useState } from 'react';
import { FadeIn, LinearTransition } from 'react-native-reanimated';
import { Box } from '../box';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { playable } from '../helpers/playable';
import { Image as PlainImage, ImageBase } from '.';
import { ImageCustomTransition, ImageTransition } from './ImageTransition';
import { ImageSharedTransitionTag } from './sharedTag';

export default { title: 'Pictures/Image' };

const Image = playable(PlainImage, {
  controls: {
    height: 120,
    width: 120,
    ratio: ['none', 'oneToOne', 'fourToThree', 'sixteenToNine', 'sixteenToTen'],
    resizeMode: ['cover', 'contain', 'stretch', 'center'],
    radius: 0,
    rounded: false,
    variant: ['default', 'avatar'],
    showSkeletonLoading: false,
  },
});

const { colors, images, radius } = LightTheme;

export const ProductImage = () => (
  <Box center>
    <Image source={images['image-example']} height={150} ratio="oneToOne" radius={radius.lg} />
  </Box>
);

/** In its frame, and without one. */
export const Frame = () => (
  <Box row center gap={24}>
    <Image source={images['image-default']} width={120} height={120} />
    <ImageBase source={images['image-default']} width={120} height={120} />
  </Box>
);

export const Ratios = () => (
  <Box gap={16} alignStart>
    {(['oneToOne', 'fourToThree', 'sixteenToNine', 'sixteenToTen'] as const).map((ratio) => (
      <Image key={ratio} source={images['image-example']} height={120} ratio={ratio} />
    ))}
  </Box>
);

/** Without a source, and with one that can't be had. */
export const Missing = () => (
  <Box row gap={16}>
    <Image width={120} height={120} />
    <Image width={120} height={120} variant="avatar" rounded />
    <Image width={120} height={120} source={{ uri: 'data:image/png;base64,' }} />
  </Box>
);

export const Loading = () => (
  <Image width={200} height={120} source={images['image-example']} showSkeletonLoading />
);

/** Press it: it grows, and shrinks again. */
export function Transition() {
  const [isLarge, setLarge] = useState(false);
  const side = isLarge ? 280 : 120;
  return (
    <Box center>
      <Touchable aria-label="Resize" onPress={() => setLarge(!isLarge)}>
        <ImageTransition
          source={images['image-example']}
          width={side}
          height={side}
          entering={FadeIn}
          layout={LinearTransition.springify()}
          sharedTransitionTag={ImageSharedTransitionTag}
          sharedTransitionStyle={ImageCustomTransition}
        />
      </Touchable>
    </Box>
  );
}

/** On a ground on which the white ones show. */
export const NamedPictures = () => (
  <Box row wrap gap={8}>
    {Object.entries(images).map(([name, source]) => (
      <Box key={name} width={72} gap={2}>
        <Box backgroundColor={colors.palette.primary20}>
          <ImageBase source={source} width={72} height={56} resizeMode="contain" />
        </Box>
        <Text style={{ fontSize: 8, lineHeight: 10 }}>{name}</Text>
      </Box>
    ))}
  </Box>
);
