// A browser's gestures need no root, and the library is heavy: it comes with the first picture to zoom.
export { View as GestureRoot } from 'react-native';
