import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/core';
import { renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';
import HomeScreen from '../HomeScreen';

runSandbox();

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

it('connects the member with somebody near, asks for each anew, and leads on to a transfer', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen(() => <HomeScreen layoutConfig={[{ key: 'proximity' }]} />);
  await waitFor(() => expect(screen.getByText('Ben Knowles')).toBeOnTheScreen());
  await press('Ben Knowles');
  await waitFor(() => expect(screen.getByText('Connect')).toBeEnabled());
  await sandbox.change({
    operation: 'addConnectionWithPlim',
    answer: { status: 500, statusCode: 'x' },
  });
  await press('Connect');
  await waitFor(() => expect(screen.getByText('Connect')).toBeEnabled());
  await press('Connect');
  await waitFor(() => expect(screen.getByText('Disconnect')).toBeOnTheScreen());

  const open = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => undefined);
  await press('Transfer');
  expect(open.mock.calls[0]).toMatchObject([
    'transferFormScreen',
    { friend: { plimName: 'Ben Knowles' }, disabledRecipientPicker: true },
  ]);
});
