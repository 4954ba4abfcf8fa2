export { CarouselImageFullScreen } from './CarouselImageFullScreen';
export { FullScreenImageDrawer } from './FullScreenImageDrawer';
export { CarouselItemEnum, type CarouselMediaItem } from './slides';
export { VideoPlayer } from './VideoPlayer';
