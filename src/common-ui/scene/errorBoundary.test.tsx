import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as splash from '@/platform/splash';
import { ErrorBoundary } from './ErrorBoundary';

it('lets the member go on after a fault, even one before the first screen', () => {
  const hideSplash = jest.spyOn(splash, 'hideSplash');
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  const Screen = () => {
    if (isBroken) throw new Error('A fault');
    return <Text>Home</Text>;
  };
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
  expect(hideSplash).toHaveBeenCalled();
  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  screen.getByText('Home');
});

it('leaves a part of a screen out until it shows something else', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Story = ({ title }: { title: string | null }) => <Text>{title!.trim()}</Text>;
  const screenWith = (title: string | null) => (
    <>
      <ErrorBoundary shows={title}>
        <Story title={title} />
      </ErrorBoundary>
      <Text>The others</Text>
    </>
  );
  render(screenWith(null));
  screen.getByText('The others');
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(screenWith('A story'));
  screen.getByText('A story');
});
