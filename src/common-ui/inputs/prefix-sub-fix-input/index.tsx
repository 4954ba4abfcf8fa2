import type { ReactNode } from 'react';
import { Text } from '../../text';
import { TextInput, type TextInputProps } from '../text-input';

type PrefixSubFixInputProps = TextInputProps & { leftLabel?: string; rightLabel?: string };

const slot = (given: ReactNode, label: string | undefined) =>
  given ?? (label && <Text variants="bodyLarge">{label}</Text>);

/** A field between two units, icons or other views. */
export const PrefixSubFixInput = ({
  left,
  leftLabel,
  right,
  rightLabel,
  ...field
}: PrefixSubFixInputProps) => (
  <TextInput
    clearButtonMode="while-editing"
    style={{ height: 50 }}
    {...field}
    left={slot(left, leftLabel)}
    right={slot(right, rightLabel)}
  />
);
