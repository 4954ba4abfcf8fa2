import { use, useEffect } from 'react';
import { NavigationContext } from '@react-navigation/native';

/** Tells of each field with a text in it whether its screen is in front. */
const filled = new Set<() => boolean>();

/** Whether a field of the screen in front holds a text that would be lost with it. */
export const isTextTyped = () => [...filled].some((isInFront) => isInFront());

/** For whatever is typed into: the program may start anew, which nobody has asked it to. */
export function useNotedText(hasText: boolean) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!hasText) return undefined;
    const isInFront = () => navigation?.isFocused() !== false;
    filled.add(isInFront);
    return () => void filled.delete(isInFront);
  }, [hasText, navigation]);
}
