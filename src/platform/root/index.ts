import { requireNativeModule } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

// Expo silently leaves out what it doesn't find, and a build without this could send a payment twice: it is to
// end at once.
if (Platform.OS === 'android') requireNativeModule('SendOnce');

/** Names what the native projects draw. */
export const registerRoot = (name: string, Root: ComponentType<{ isHeadless?: boolean }>) =>
  void AppRegistry.registerComponent(name, () => Root);
