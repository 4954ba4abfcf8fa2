import { playable } from '../helpers/playable';
import { RangePicker as PlainRangePicker } from '.';

export default { title: 'Inputs/RangePicker' };

const RangePicker = playable(PlainRangePicker, {
  controls: { status: ['normal', 'success', 'error', 'disabled', 'readOnly'], messageError: '' },
  actions: ['onChange'],
});

const endDate = new Date();
const startDate = new Date(endDate.getFullYear(), endDate.getMonth() - 1, 1);
const ranges = { startDate, endDate };

export const Empty = () => <RangePicker toMaximumDate={endDate} />;
export const Filled = () => <RangePicker ranges={ranges} />;
export const Disabled = () => <RangePicker ranges={ranges} status="disabled" />;
export const ReadOnly = () => <RangePicker ranges={ranges} status="readOnly" />;
export const ReadOnlyEmpty = () => <RangePicker status="readOnly" />;
export const Error = () => (
  <RangePicker ranges={ranges} status="error" messageError="The first day is after the last." />
);
