import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { appEvents } from '@/core';
import { useLatest } from './useLatest';

/** Hears of an event while the screen is in front. */
export function useEventInFront<Payload>(event: string, onEvent: (payload: Payload) => void) {
  const hear = useLatest(onEvent);
  useFocusEffect(
    useCallback(() => {
      const listener = appEvents.addListener(event, hear);
      return () => listener.remove();
    }, [event, hear]),
  );
}
