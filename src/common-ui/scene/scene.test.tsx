import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OptimizedScene } from '.';
import { later } from './later';

it.each<[string, () => Promise<boolean | void>, string]>([
  ['nothing', async () => undefined, 'Ticket'],
  ['false', async () => false, 'Loading'],
  ['a failure', () => Promise.reject(new Error('No ticket')), 'Loading'],
])(
  'shows its content unless what it waits for answers otherwise: with %s',
  async (_, prepare, shown) => {
    const onWillMount = jest.fn(prepare);
    render(
      <OptimizedScene onWillMount={onWillMount} LoadingComponent={<Text>Loading</Text>}>
        <Text>Ticket</Text>
      </OptimizedScene>,
    );
    expect(screen.getByText('Loading')).toBeOnTheScreen();
    await waitFor(() => expect(onWillMount).toHaveBeenCalled());
    await act(async () => undefined);
    expect(screen.getByText(shown)).toBeOnTheScreen();
  },
);

it('shows a screen whose code was lost on the way as soon as it arrives', async () => {
  jest.useFakeTimers();
  let isLineBroken = true;
  const Ticket = later(
    async () => {
      if (isLineBroken) throw new Error('Connection reset');
      return { default: () => <Text>Ticket</Text> };
    },
    () => <Text>Loading</Text>,
  );
  render(<Ticket />);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  isLineBroken = false;
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(screen.getByText('Ticket')).toBeOnTheScreen();
  jest.useRealTimers();
});

it('draws a screen at once whose code was fetched ahead, and still asks for what comes next', async () => {
  const load = jest.fn(async () => ({ default: () => <Text>Ticket</Text> }));
  const Ticket = later(load, () => <Text>Loading</Text>);
  Ticket.ahead(await load());
  render(<Ticket />);
  expect(screen.getByText('Ticket')).toBeOnTheScreen();
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  await act(async () => undefined);
});
