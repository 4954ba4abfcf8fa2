import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { playable } from '@/common-ui';
import { Catalogue } from './Catalogue';
import { controlKind } from './controls';
import { storage } from './storage';
import type { StoryFile } from './types';

const file = (title: string, load: StoryFile['load'], states = ['Usual']): StoryFile => ({
  title,
  states,
  load,
});
const Fails = () => {
  throw new Error('No figures');
};
const files = [
  file('Bad/Missing', () => Promise.reject(new Error('No such file'))),
  file('Bad/Broken', async () => ({ default: { title: 'Bad/Broken' }, Usual: Fails })),
  file('Good/Balance', async () => ({
    default: { title: 'Good/Balance', notes: 'What the member has.' },
    Usual: () => <Text>$ 12.50</Text>,
  })),
];

const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByText(name)));
const goBack = () => act(async () => void fireEvent.press(screen.getByTestId('all_components')));

it('shows the other stories after one that fails', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  render(<Catalogue files={files} />);
  await press('Missing');
  await screen.findByText('No such file');
  await goBack();
  await press('Broken');
  await screen.findByText('No figures');
  await goBack();
  await press('Balance');
  await screen.findByText('$ 12.50');
  await press('Notes');
  screen.getByText('What the member has.');
  await goBack();
  complaints.mockRestore();
});

it('changes what a story draws, and lists what that calls', async () => {
  type Props = { name: string; isPaid?: boolean; onPress?: (name: string) => void };
  const Bill = playable(
    ({ name, isPaid, onPress }: Props) => (
      <Text onPress={() => onPress?.(name)}>{`${name}: ${isPaid ? 'paid' : 'open'}`}</Text>
    ),
    { controls: { isPaid: false, name: '' } },
  );
  const paid = jest.fn();
  const Bills = () => (
    <>
      <Bill name="Water" onPress={paid} />
      <Bill name="Power" isPaid />
    </>
  );
  const load = async () => ({ default: { title: 'Good/Bill' }, Usual: Bills });
  render(<Catalogue files={[file('Good/Bill', load)]} />);
  await press('Bill');
  await press('Controls');
  const choices = () => screen.getAllByRole('tab', { selected: true }).map(({ props }) => props);
  expect(choices()).toHaveLength(2);
  await press('yes');
  expect(choices()).toHaveLength(3);
  screen.getByText('Power: paid');
  await press('Water: paid');
  expect(paid).toHaveBeenCalledWith('Water');
  await press('Actions');
  screen.getByText('onPress(Water)');
  await goBack();
});

it('opens the story that was open last', async () => {
  const { unmount } = render(<Catalogue files={files} />);
  await press('Balance');
  unmount();
  render(<Catalogue files={files} />);
  await screen.findByText('$ 12.50');
});

it('keeps texts, and takes an empty one for none', async () => {
  await expect(storage.getItem('never-set')).resolves.toBeNull();
  await storage.setItem('note', 'here');
  await expect(storage.getItem('note')).resolves.toBe('here');
  await storage.setItem('note', '');
  await expect(storage.getItem('note')).resolves.toBeNull();
});

it.each([
  ['backgroundColor', '#fff', 'color'],
  ['BACKGROUND', '', 'color'],
  ['colorful', '', 'text'],
  ['startDate', '', 'date'],
  ['startdate', '', 'text'],
  ['disabled', false, 'switch'],
])('edits %s = %p as a %s', (name, start, kind) => expect(controlKind(name, start)).toBe(kind));
