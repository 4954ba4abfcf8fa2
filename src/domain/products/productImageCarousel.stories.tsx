import { scaledSize } from '@/core';
import { type CarouselMediaItem, samplePicture } from '@/common-ui';
import { ProductImageCarousel as Carousel } from './ProductImageCarousel';

export default { title: 'Shopping/ProductImageCarousel', isScreen: true };

const colors = ['#C9502C', '#177F90', '#8A6437', '#B9853A', '#4A90A8', '#6F4B2C', '#2E7D5B'];
const pictures: CarouselMediaItem[] = colors.map((color) => ({
  type: 'IMAGE',
  imageUrl: samplePicture('#F4F1EC', `<path fill="${color}" d="M3 2h3l2 2-1 1v3H2V5L1 4z"/>`),
}));

const side = scaledSize.deviceWidth;

export const ProductImageCarousel = () => (
  <Carousel listContent={pictures} width={side} height={side} />
);
export const OnePicture = () => (
  <Carousel listContent={pictures.slice(0, 1)} width={side} height={side} />
);
