import 'expo';
import { configure } from '@testing-library/react-native';

// A machine that is busy takes longer than a second for a few real answers.
configure({ asyncUtilTimeout: 10_000 });

Object.defineProperty(globalThis, 'fetch', {
  value: (globalThis as { fetchOnNode?: typeof fetch }).fetchOnNode,
  configurable: true,
  writable: true,
});
