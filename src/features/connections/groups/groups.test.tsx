import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';

runSandbox();

it('deletes no group while another has its name: the server could take the wrong one', async () => {
  setUpStore();
  await sandbox.signIn();
  const groupInfo = { tagsId: 1, tagsName: 'Friends', arrfkPlim: '' };
  const groups = [groupInfo, { tagsId: 2, tagsName: 'friends ', arrfkPlim: '8003' }];
  await sandbox.change({ operation: 'getUserConnectionGroup', answer: { result: groups } });
  await renderScreen('connectionGroupDetail', { groupInfo });
  await waitFor(async () =>
    expect(await sandbox.requests('getUserConnectionGroup')).not.toEqual([]),
  );
  fireEvent.press(await screen.findByTestId('ConnectionGroupDetail_menu'));
  fireEvent.press(await screen.findByText('Delete Group'));
  await screen.findByText(/^Another group is called "Friends" too/);
  await act(async () => fireEvent.press(screen.getByText('OK')));
  expect(await sandbox.requests('deleteConnectionGroup')).toEqual([]);
});
