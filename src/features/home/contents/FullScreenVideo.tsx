import { useRouteParams } from '@/core';
import { FullVideo } from './FullVideo';

/** Plays a video of a list, once. */
export default function FullScreenVideo() {
  const { fileMp4 } = useRouteParams<'fullScreenVideo'>();
  return <FullVideo source={{ uri: fileMp4 ?? '' }} closesAtEnd />;
}
