import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { logger } from '@/core';
import { appLifecycle } from '@/platform/app-lifecycle';
import { brightness } from '@/platform/brightness';

const attempt = (step: () => Promise<void>) =>
  void step().catch((error: Error) => logger.error('The brightness:', error.message));
const raise = () => attempt(brightness.raise);
const restore = () => attempt(brightness.restore);

/** Full light while the screen that shows a code is in front, and the application too. */
export function useAdjustBrightness() {
  useFocusEffect(
    useCallback(() => {
      raise();
      const stop = appLifecycle.subscribe((next) => (next === 'active' ? raise() : restore()));
      return () => {
        stop();
        restore();
      };
    }, []),
  );
}
