import type { View } from 'react-native';

export const goTo = (field: View) => field.focus();
