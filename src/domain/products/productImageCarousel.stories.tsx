import type { ComponentProps } from 'react';
import { NavigationContainer } from '@react-navigation/native';
import { scaledSize } from '@/core';
import { playable } from '@/common-ui';
import { productCarouselSample } from '@/domain/samples';
import { ProductImageCarousel as PlainCarousel } from './ProductImageCarousel';

export default { title: 'Shopping/ProductImageCarousel', isScreen: true };

const Carousel = playable(PlainCarousel, { controls: { width: 428, height: 428 } });
/** It asks whether its screen is in front. */
const Screen = (props: ComponentProps<typeof Carousel>) => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Carousel {...props} />
  </NavigationContainer>
);

const side = scaledSize.deviceWidth;

export const ProductImageCarousel = () => (
  <Screen listContent={productCarouselSample} width={side} height={side} />
);
export const OnePicture = () => (
  <Screen listContent={productCarouselSample.slice(1, 2)} width={side} height={side} />
);
