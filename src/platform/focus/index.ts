import type { View } from 'react-native';

// Only a browser has a focus that wanders through the page. On phones both have nothing to do.

export function setAside(_covered: View | null, _isAside: boolean) {}

export function takeFocus(_dialog: View | null) {}
