import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';

runSandbox();

it('deletes no group while another has its name, also where the others are still to come', async () => {
  setUpStore();
  await sandbox.signIn();
  const groupInfo = { tagsId: 1, tagsName: 'Friends', arrfkPlim: '' };
  const groups = [groupInfo, { tagsId: 2, tagsName: 'friends ', arrfkPlim: '8003' }];
  const operation = 'getUserConnectionGroup';
  const others = await sandbox.hold({ operation, times: 'every', answer: { result: groups } });
  await renderScreen('connectionGroupDetail', { groupInfo });
  await others.asked();
  fireEvent.press(await screen.findByTestId('ConnectionGroupDetail_menu'));
  fireEvent.press(await screen.findByText('Delete Group'));
  await others.comes();
  await screen.findByText(/^Another group is called "Friends" too/);
  await act(async () => fireEvent.press(screen.getByText('OK')));
  expect(await sandbox.requests('deleteConnectionGroup')).toEqual([]);
});
