import type { ReactNode } from 'react';
import {
  type Focusable,
  makeTestAttributes,
  TextInputBase,
  type TextInputBaseProps,
  Touchable,
  usePressedField,
} from '@/common-ui';

type PressedFieldProps = Omit<TextInputBaseProps, 'getInputRef' | 'onPress'> & {
  label?: string;
  disabled?: boolean;
  onPress: () => void;
  getInputRef?: (field: Focusable | null) => void;
  /** Of the whole. `testID` names what it shows. */
  pressTestID: string;
  children?: ReactNode;
};

/** A field of a form that is pressed to choose what it shows. */
export function PressedField(props: PressedFieldProps) {
  const { disabled, onPress, getInputRef, pressTestID, ...field } = props;
  const { label, value, placeholder, messageError, status } = field;
  return (
    <Touchable
      ref={usePressedField(getInputRef)}
      aria-label={[label, value || placeholder, messageError].filter(Boolean).join(', ')}
      disabled={disabled || status === 'Disabled'}
      onPress={onPress}
      {...makeTestAttributes(pressTestID)}
    >
      <TextInputBase.WithLabel {...field} editable={!disabled} isAction />
    </Touchable>
  );
}
