// A browser's gestures need no root, and the library is heavy: it comes with the first sheet.
export { View as GestureRoot } from 'react-native';
