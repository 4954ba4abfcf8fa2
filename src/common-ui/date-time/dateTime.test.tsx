import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { limitsFor, nearest, type Limits, type Mode } from './moments';
import { rowHeight } from './Wheel';
import { DateTimePicker, RangePicker, TimePicker, type DateRange } from '.';

const at = (text: string) => new Date(text);

it.each<[Mode, string, Limits, string]>([
  ['date', '2024-05-10T15:00', {}, '2024-05-10T00:00'],
  // Today counts, whatever the time.
  ['date', '2024-05-10T00:00', { minimumDate: at('2024-05-10T15:00') }, '2024-05-10T00:00'],
  ['date', '2024-05-11T00:00', { maximumDate: at('2024-05-10T15:00') }, '2024-05-10T00:00'],
  ['time', '2024-05-10T10:07', { minuteInterval: 15 }, '2024-05-10T10:15'],
  ['time', '2024-05-10T23:50', { minuteInterval: 15 }, '2024-05-10T23:45'],
  // A time limits the time of day, not the day.
  ['time', '2024-05-10T09:00', { minimumDate: at('2024-06-01T10:07') }, '2024-05-10T10:07'],
  ['time', '2024-05-10T09:00', { maximumDate: at('2020-01-01T08:00') }, '2024-05-10T08:00'],
])('as a %s, takes %s within %p as %s', (mode, moment, given, taken) => {
  const limits = limitsFor(mode, at(moment), given);
  expect(nearest(mode, at(moment), limits)).toEqual(at(taken));
});

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());
const settle = () => act(async () => void jest.advanceTimersByTime(500));
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const wheel = (name: string) => screen.getByLabelText(name);
const turn = (name: string, row: number) =>
  fireEvent.scroll(wheel(name), { nativeEvent: { contentOffset: { y: row * rowHeight } } });

it('reports what the wheels show once the member is done, over redraws of the form', async () => {
  const chosen = jest.fn();
  const form = (placeholder: string) => (
    <DateTimePicker
      value={at('1990-01-31T00:00')}
      onDateChange={chosen}
      placeholder={placeholder}
      testID="birthday"
    />
  );
  const { rerender } = render(form('a'));
  press('birthday_press');
  turn('Month', 1);
  rerender(form('b'));
  await settle();
  expect(wheel('Day').props['aria-valuetext']).toBe('28');
  expect(chosen).not.toHaveBeenCalled();
  press('birthday_picker_drawer_done_button');
  expect(chosen.mock.calls).toEqual([[at('1990-02-28T00:00')]]);
  expect(screen.getByTestId('birthday_text_input')).toHaveTextContent('02/28/1990');
});

it('takes the wheel’s last turn, also where a busy phone hands it over together with the press on Done', async () => {
  const chosen = jest.fn();
  render(<DateTimePicker value={at('1990-01-31T00:00')} onDateChange={chosen} testID="birthday" />);
  press('birthday_press');
  await act(async () => {
    turn('Month', 1);
    press('birthday_picker_drawer_done_button');
  });
  expect(chosen.mock.calls).toEqual([[at('1990-02-28T00:00')]]);
});

it('forgets what was turned when it is closed', async () => {
  const chosen = jest.fn();
  render(<TimePicker value={at('2024-05-10T15:05')} onTimeChange={chosen} testID="pickup" />);
  press('pickup_time_picker');
  turn('Hour', 9);
  press('pickup_picker_drawer_close_button');
  await settle();
  press('pickup_time_picker');
  expect(wheel('Hour').props['aria-valuetext']).toBe('3');
  expect(chosen).not.toHaveBeenCalled();
});

it('shows nothing once its caller has cleared the value', () => {
  const field = (value?: Date) => <DateTimePicker value={value} placeholder="None" testID="day" />;
  const { rerender } = render(field(at('2024-05-10T00:00')));
  expect(screen.getByText('05/10/2024')).toBeOnTheScreen();
  rerender(field());
  expect(screen.getByText('None')).toBeOnTheScreen();
});

it('gives a range from the start of its first day to the end of its last', async () => {
  const ranges: DateRange[] = [];
  const day = at('2024-05-10T15:00');
  render(
    <RangePicker
      ranges={{ startDate: day, endDate: day }}
      onChange={(range) => ranges.push(range)}
    />,
  );
  for (const half of ['From, 05/10/2024', 'To, 05/10/2024']) {
    fireEvent.press(screen.getByLabelText(half));
    press('_done_button');
    await settle();
  }
  expect(ranges.at(0)).toEqual({ startDate: day, endDate: day });
  expect(ranges.at(-1)).toEqual({
    startDate: at('2024-05-10T00:00'),
    endDate: new Date(2024, 4, 10, 23, 59, 59, 999),
  });
});

it.each(['disabled', 'readOnly'] as const)('opens nothing while a range is %p', (status) => {
  render(<RangePicker ranges={{ endDate: new Date() }} status={status} />);
  fireEvent.press(screen.getByLabelText('From'));
  expect(screen.queryByTestId('_done_button')).toBeNull();
});
