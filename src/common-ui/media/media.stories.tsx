import { Asset } from 'expo-asset';
import { useState } from 'react';
import { Image } from 'react-native';
import { Box } from '../box';
import { Button } from '../button';
import { LightTheme } from '../theme';
import {
  CarouselImageFullScreen,
  FullScreenImageDrawer,
  VideoPlayer,
  type CarouselMediaItem,
} from '.';

export default { title: 'Pictures/Media' };

const video = Asset.fromModule(require('./sample.mp4')).uri;
const picture = Image.resolveAssetSource
  ? Image.resolveAssetSource(LightTheme.images['image-example'] as number).uri
  : Asset.fromModule(LightTheme.images['image-example'] as number).uri;

const slides: CarouselMediaItem[] = [
  { type: 'IMAGE', imageUrl: picture },
  { type: 'VIDEO', fileMp4: video, thumbnail: picture },
  ...Array.from({ length: 5 }, () => ({ type: 'IMAGE', imageUrl: picture })),
];

export const Video = () => <VideoPlayer source={{ uri: video }} thumbnail={picture} />;
export const VideoPlaying = () => <VideoPlayer source={{ uri: video }} autoPlay controls={false} />;

export function FullScreenImage() {
  const [isOpen, setOpen] = useState(false);
  return (
    <Box flex center>
      <Button text="Open Drawer" onPress={() => setOpen(true)} />
      <FullScreenImageDrawer
        isDrawerOpen={isOpen}
        onClose={() => setOpen(false)}
        listContent={slides}
      />
    </Box>
  );
}

export const Carousel = () => (
  <CarouselImageFullScreen listContent={slides} currentItemIndex={2} width={320} height={240} />
);
