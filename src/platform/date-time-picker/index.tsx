import { Platform } from 'react-native';
import SystemPicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateTimePicker } from './types';

export type { DateTimeOptions } from './types';

const ios: DateTimePicker = {
  Wheels: ({ color, onChange, ...options }) => (
    <SystemPicker
      {...options}
      display="spinner"
      themeVariant="light"
      textColor={color}
      onValueChange={(_event, turned) => onChange(turned)}
    />
  ),
};

const android: DateTimePicker = {
  openDialog: ({ onDone, ...options }) =>
    DateTimePickerAndroid.open({
      ...options,
      display: 'spinner',
      onValueChange: (_event, chosen) => onDone(chosen),
      onDismiss: () => undefined,
    }),
};

export const dateTimePicker = Platform.OS === 'ios' ? ios : android;
