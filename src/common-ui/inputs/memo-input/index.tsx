import { TextInputBase, type TextInputBaseProps } from '../text-input-base';

export type MemoInputProps = Omit<TextInputBaseProps, 'multiline' | 'maxLength'> & {
  label?: string;
};

/** The free words that go along with a payment. */
export const MemoInput = ({ style, ...field }: MemoInputProps) => (
  <TextInputBase.WithLabel
    {...field}
    isShowOptional
    multiline
    maxLength={250}
    style={[{ height: 68, paddingVertical: 14 }, style]}
  />
);
