import type { ComponentProps } from 'react';
import { TextInputBase } from '../text-input-base';

type MemoInputProps = Omit<ComponentProps<typeof TextInputBase.WithLabel>, 'multiline'>;

/** The free words that go along with a payment. */
export const MemoInput = ({ style, maxLength = 250, ...field }: MemoInputProps) => (
  <TextInputBase.WithLabel
    {...field}
    isShowOptional
    multiline
    maxLength={maxLength}
    style={[{ height: 68, paddingVertical: 14 }, style]}
  />
);
