import { use, useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { scaledSize } from '@/core';
import { IsCovered, useLatest } from '@/common-ui';
import { appLifecycle } from '@/platform/app-lifecycle';
import { display } from '@/platform/display';
import { os } from '@/platform/os';
import { isAtLeisure, startAnew } from '../startup/startAnew';

/** In milliseconds. What keeps a member busy doesn't tell when it has ended. */
const pause = 1_000;

/**
 * Every length is reckoned once, for the screen that the program was started on. Where a folding phone shows its
 * other one, the program starts anew, as soon as the member stands on a tab and loses nothing by it.
 */
export function useOtherScreen() {
  const navigation = useNavigation();
  const isCovered = use(IsCovered);
  const isFree = useLatest(
    () =>
      appLifecycle.current() === 'active' &&
      navigation.isFocused() &&
      !isCovered() &&
      isAtLeisure(),
  );
  useEffect(() => {
    if (os() !== 'android') return undefined;
    let timer: ReturnType<typeof setTimeout>;
    function lookSoon() {
      clearTimeout(timer);
      timer = setTimeout(look, pause);
    }
    async function look() {
      if (!scaledSize.isOutdated()) return;
      if (!isFree() || !(await startAnew(isFree))) lookSoon();
    }
    lookSoon();
    const stop = display.subscribe(lookSoon);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isFree]);
}
