import { type ComponentProps, useRef } from 'react';
import { digitsOf, isEditedAtEnd } from '@/core';
import { TextInputBase } from '@/common-ui';

type GroupedFieldProps = ComponentProps<typeof TextInputBase.WithLabel> & {
  value: string;
  onChangeText: (text: string) => void;
  group: (text: string) => string;
  /** What never stands in it, grouped or not. */
  foreign: RegExp;
};

/**
 * Groups what is typed at its end, or pasted. What is corrected in its middle is grouped when the field is
 * left, which changes no digit.
 */
export function GroupedField({
  group,
  foreign,
  onChangeText,
  onBlur,
  ...field
}: GroupedFieldProps) {
  const { value } = field;
  /** The field's own text. A phone's next key may come before the groups that were made of it. */
  const typed = useRef(value);
  return (
    <TextInputBase.WithLabel
      {...field}
      onChangeText={(text) => {
        const before = typed.current;
        typed.current = text;
        const isAtEnd =
          isEditedAtEnd(value, text) || (text !== before && isEditedAtEnd(before, text));
        onChangeText(isAtEnd ? group(text) : text.replace(foreign, ''));
      }}
      onBlur={() => {
        const grouped = group(value);
        if (grouped !== value && digitsOf(grouped) === digitsOf(value)) onChangeText(grouped);
        onBlur?.();
      }}
    />
  );
}
