import 'expo';
import { configure } from '@testing-library/react-native';

// A machine that is busy takes far longer than a second for a few real answers.
configure({ asyncUtilTimeout: Number(process.env.PATIENCE ?? 60_000) });

// Nothing is laid out here, and a list without a size would draw all rows and ask for page after page.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const sized = (height: number) => () => ({ x: 0, y: 0, width: 428, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sized(800),
    measureFirstChildLayout: sized(0),
    measureItemLayout: sized(80),
  };
});

// Nothing moves here: a sheet stands as soon as it is opened.
jest.mock('@/platform/sheet-motion', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  const actual =
    jest.requireActual<typeof import('@/platform/sheet-motion')>('@/platform/sheet-motion');
  function useMotion(options: Parameters<typeof actual.useMotion>[0]) {
    const { isOpen, onArrived } = options;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- told once for each opening
    useEffect(() => (isOpen ? onArrived() : undefined), [isOpen]);
    return actual.useMotion({ ...options, onArrived: () => isOpen || onArrived() });
  }
  return { ...actual, useMotion };
});

// Every picture has a size.
jest.mock('react-native/Libraries/Image/NativeImageLoaderIOS', () => ({
  __esModule: true,
  default: { getSize: async () => [320, 240], prefetchImage: async () => true },
}));

Object.defineProperty(globalThis, 'fetch', {
  value: (globalThis as { fetchOnNode?: typeof fetch }).fetchOnNode,
  configurable: true,
  writable: true,
});

// The preset has a mock there, which tells no time any more once mocks are restored.
const { now } = Date;
Object.defineProperty(performance, 'now', {
  value: () => now(),
  configurable: true,
  writable: true,
});
