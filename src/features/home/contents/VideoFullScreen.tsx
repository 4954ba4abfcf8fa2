import { useRouteParams } from '@/core';
import { FullVideo } from './FullVideo';

/** Goes on with a video that a page shows. */
export default function VideoFullScreen() {
  return <FullVideo {...useRouteParams<'showVideoFullScreen'>()} />;
}
