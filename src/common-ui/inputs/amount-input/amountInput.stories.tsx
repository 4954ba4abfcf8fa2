import { useState } from 'react';
import { Box } from '../../box';
import { playable } from '../../helpers/playable';
import { fieldControls } from '../LiveField';
import { AmountInput as PlainAmountInput, type AmountInputProps } from '.';

export default { title: 'Inputs/AmountInput' };

const AmountInput = playable(PlainAmountInput, {
  controls: {
    currency: 'BSD',
    rightlabel: '',
    disabledRightLabel: false,
    forceDecimalDigits: true,
    precision: 2,
    delimiter: ',',
    separator: '.',
    disabled: false,
    ...fieldControls,
    messageDescription: '',
  },
});

function Field({ value: start, ...rest }: Partial<AmountInputProps>) {
  const [value, setValue] = useState(start);
  return <AmountInput autoFocus={false} {...rest} value={value} onChangeValue={setValue} />;
}

export const Empty = () => <Field autoFocus />;

export const States = () => (
  <Box gap={16}>
    <Field />
    <Field value="1250.5" messageDescription="Your balance is BSD 2,000.00." />
    <Field value="25" rightlabel="Max" onRightLabelPress={() => undefined} />
    <Field value="25" rightlabel="per day" />
    <Field value="2500" status="error" messageError="Insufficient fund to proceed." />
    <Field value="25" status="success" messageSuccess="This is what you owe." />
    <Field value="25" status="readOnly" />
    <Field value="25" disabled />
    <Field value="1500" forceDecimalDigits={false} currency="COP" />
    <Field value="123456789012.34" />
    <Field value="123456789012.34" rightlabel="Max" onRightLabelPress={() => undefined} />
  </Box>
);
