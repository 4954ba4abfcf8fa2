import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Names what the native projects draw. */
export const registerRoot = (name: string, Root: ComponentType<{ isHeadless?: boolean }>) =>
  void AppRegistry.registerComponent(name, () => Root);
