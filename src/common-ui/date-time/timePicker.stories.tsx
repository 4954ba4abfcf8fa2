import { useState, type ComponentProps } from 'react';
import { playable } from '../helpers/playable';
import { TimePicker as PlainTimePicker } from '.';

export default { title: 'Inputs/TimePicker' };

const TimePicker = playable(PlainTimePicker, {
  controls: {
    label: '',
    placeholder: '',
    status: ['Normal', 'Active', 'Success', 'Error', 'Disabled', 'Readonly'],
    messageError: '',
    disabled: false,
    minuteInterval: 1,
  },
});

const now = new Date();

function Sample(properties: ComponentProps<typeof TimePicker>) {
  const [value, setValue] = useState(properties.value);
  return <TimePicker placeholder="HH:MM" {...properties} value={value} onTimeChange={setValue} />;
}

export const Disable = () => <Sample status="Disabled" disabled />;
export const Empty = () => <Sample status="Normal" />;
export const Error = () => <Sample status="Error" />;
export const ErrorWithValue = () => <Sample value={now} status="Error" />;
export const Filled = () => <Sample value={now} status="Normal" />;
export const Readonly = () => <Sample value={now} status="Readonly" disabled />;
export const QuarterHours = () => <Sample minuteInterval={15} minimumTime={now} />;
