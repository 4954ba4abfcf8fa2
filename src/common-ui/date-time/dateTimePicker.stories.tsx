import { useState, type ComponentProps } from 'react';
import { playable } from '../helpers/playable';
import { DateTimePicker as PlainDateTimePicker, IconDatePickerComponent } from '.';
import { translate } from './texts';

export default { title: 'Inputs/DateTimePicker' };

const DateTimePicker = playable(PlainDateTimePicker, {
  controls: {
    label: '',
    placeholder: '',
    titleDrawer: '',
    status: ['Normal', 'Active', 'Success', 'Error', 'Disabled', 'Readonly'],
    messageError: '',
    disabled: false,
    icon: ['date', 'day_of_birth'],
  },
});

const now = new Date();

function Sample(properties: ComponentProps<typeof DateTimePicker>) {
  const [value, setValue] = useState(properties.value);
  return (
    <DateTimePicker
      placeholder="MM/DD/YYYY"
      icon={IconDatePickerComponent.DATE}
      titleDrawer={translate('pickupDate')}
      {...properties}
      value={value}
      onDateChange={setValue}
    />
  );
}

export const Disable = () => <Sample status="Disabled" disabled />;
export const Empty = () => <Sample status="Normal" />;
export const ErrorWithValue = () => <Sample value={now} status="Error" />;
export const ErrorWithoutValue = () => <Sample status="Error" />;
export const Filled = () => <Sample value={now} status="Normal" />;
export const Readonly = () => <Sample value={now} status="Readonly" disabled />;
export const Birthday = () => (
  <Sample
    label={translate('dateTime.dateOfBirth')}
    titleDrawer={translate('dateTime.dateOfBirth')}
    icon={IconDatePickerComponent.DATE_OF_BIRTH}
    maximumDate={now}
    status="Error"
    messageError="Date of Birth is required."
  />
);
