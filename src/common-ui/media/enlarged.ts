export { default as ImageFullScreen } from '../image/ImageFullScreen';
export { default as MediaCarousel } from './MediaCarousel';
