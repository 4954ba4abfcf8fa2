import { NavigationService, useRouteParams } from '@/core';
import { useWhenInFront } from '@/common-ui';
import { SystemVideo } from '@/common-ui/media/SystemVideo';
import { os } from '@/platform/os';
import { FullVideo } from './FullVideo';

/** Plays a video of a list, once. An iPhone has a player of its own for that. */
export default function FullScreenVideo() {
  const { fileMp4 } = useRouteParams<'fullScreenVideo'>();
  const whenInFront = useWhenInFront();
  const source = { uri: fileMp4 ?? '' };
  if (os() !== 'ios') return <FullVideo source={source} closesAtEnd />;
  return <SystemVideo source={source} onClose={() => whenInFront(NavigationService.goBack)} />;
}
