import { act, fireEvent, screen } from '@testing-library/react-native';
import { knownGroups } from '@/domain/connections/groupCases';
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

it('saves a group with whom a busy phone tells of together with the press on Confirm', async () => {
  setUpStore();
  await sandbox.signIn();
  const people = { Friends: [8003], Others: [8002] };
  await sandbox.changeMember({ email: 'ann@example.com', groups: people });
  const groups = await knownGroups();
  const groupInfo = groups.kind === 'accepted' && groups.result[0];
  if (!groupInfo) throw new Error('There are no groups');
  await renderScreen('addConnectionToGroup', { groupInfo });
  const person = await screen.findByText('Hector Ferguson');
  await act(async () => {
    fireEvent.press(person);
    fireEvent.press(screen.getByText('Confirm'));
  });
  await screen.findByText('Successful');
  const [{ variables } = {}] = await sandbox.requests('addConnectionToGroup');
  expect(variables).toMatchObject({ input: { listfkPlimNews: '8003,8002' } });
});
