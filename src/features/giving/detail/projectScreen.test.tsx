import { StatusBar } from 'react-native';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));

runSandbox();

it('writes the status bar for what lies under it: the picture, or white once that has moved up', async () => {
  setUpStore();
  await sandbox.signIn();
  const write = jest.spyOn(StatusBar, 'setBarStyle');
  await renderScreen('projectDetailsScreen', { id: 'project-1' });
  await screen.findByText('Clean Reefs');
  const shown = (y: number) => {
    fireEvent.scroll(screen.getByTestId('project_details'), {
      nativeEvent: { contentOffset: { y } },
    });
    return write.mock.lastCall?.[0];
  };
  expect([0, 400, 0].map(shown)).toEqual(['light-content', 'dark-content', 'light-content']);
});
