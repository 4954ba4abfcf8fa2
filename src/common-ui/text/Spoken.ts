import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Browsers read out a text that appears. On phones a screen reader has to be told of it. */
export function Spoken({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return null;
}
