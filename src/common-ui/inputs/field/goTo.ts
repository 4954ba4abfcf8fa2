import { AccessibilityInfo, type View } from 'react-native';
import { keyboard } from '@/platform/keyboard';

/** Only what is typed in takes a phone's focus: another field is shown, and screen readers go there. */
export function goTo(field: View) {
  keyboard.dismiss();
  AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
}
