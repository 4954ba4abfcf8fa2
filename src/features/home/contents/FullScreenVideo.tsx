import { useNavigation } from '@react-navigation/native';
import { NavigationService, useRouteParams } from '@/core';
import { SystemVideo } from '@/common-ui/media/SystemVideo';
import { os } from '@/platform/os';
import { FullVideo } from './FullVideo';

/** Plays a video of a list, once. An iPhone has a player of its own for that. */
export default function FullScreenVideo() {
  const { fileMp4 } = useRouteParams<'fullScreenVideo'>();
  const navigation = useNavigation();
  const source = { uri: fileMp4 ?? '' };
  if (os() !== 'ios') return <FullVideo source={source} closesAtEnd />;
  const close = () => navigation.isFocused() && NavigationService.goBack();
  return <SystemVideo source={source} onClose={close} />;
}
