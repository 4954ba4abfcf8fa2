import { useState, type ComponentType } from 'react';

/** What can be tried with every field of the kit. */
export const fieldControls = {
  status: ['Normal', 'Active', 'Success', 'Error', 'Disabled', 'Readonly'],
  messageError: '',
} as const;

type Typed = { value?: string; onChangeText?: (text: string) => void };

/** Keeps the value of a field that is looked at by itself, as a screen would. */
export function live<Props extends Typed>(Field: ComponentType<Props>) {
  return function LiveField(props: Props) {
    const [value, setValue] = useState(props.value ?? '');
    return <Field {...props} value={value} onChangeText={setValue} />;
  };
}
