import { scaledSize } from '@/core';
import { playable } from '@/common-ui';
import { productCarouselSample } from '@/domain/samples';
import { ProductImageCarousel as PlainCarousel } from './ProductImageCarousel';

export default { title: 'Shopping/ProductImageCarousel', isScreen: true };

const Carousel = playable(PlainCarousel, { controls: { width: 428, height: 428 } });

const side = scaledSize.deviceWidth;

export const ProductImageCarousel = () => (
  <Carousel listContent={productCarouselSample} width={side} height={side} />
);
export const OnePicture = () => (
  <Carousel listContent={productCarouselSample.slice(1, 2)} width={side} height={side} />
);
