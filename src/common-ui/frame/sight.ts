import { createContext, useRef, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

/** Between a field and the edges of what shows of its scroll area. Above it, its label has room. */
const clearance = { above: 40, below: 16 };

/** Keeps the field that the member is in in sight; null when there is none. */
export const KeepInSight = createContext<(field: View | null) => void>(() => undefined);

/**
 * For a scroll area with fields in it: give `keepInSight` to them by `KeepInSight`, and the handlers to the
 * area. A field then shows when it is entered, and when the area becomes lower, as by a keyboard.
 */
export function useSight(scrollView: RefObject<ScrollView | null>) {
  const scrolled = useRef(0);
  const entered = useRef<View>(null);

  function show(field: View | null) {
    const area = scrollView.current?.getNativeScrollRef();
    if (!field || !area) return;
    area.measureInWindow((_x, areaTop, _width, areaHeight) =>
      field.measureInWindow((_left, fieldTop, _fieldWidth, height) => {
        const top = fieldTop - areaTop + scrolled.current;
        const lowest = Math.max(top - clearance.above, 0);
        const highest = top + height + clearance.below - areaHeight;
        const y = Math.min(Math.max(scrolled.current, highest), lowest);
        if (y !== scrolled.current) scrollView.current?.scrollTo({ y, animated: true });
      }),
    );
  }
  return {
    show,
    keepInSight(field: View | null) {
      entered.current = field;
      show(field);
    },
    onAreaLayout: () => show(entered.current),
    onAreaScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      void (scrolled.current = nativeEvent.contentOffset.y),
  };
}
