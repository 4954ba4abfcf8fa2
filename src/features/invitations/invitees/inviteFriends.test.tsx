import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';

runSandbox();

it('invites whoever is typed and not added yet, and nobody while that is no address', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('inviteFriendsScreen', { inviteType: 'EMAIL' });
  const type = (text: string) =>
    fireEvent.changeText(screen.getByTestId('invite-friend-screen-input-email'), text);
  await screen.findByText('No invitee');
  type('kim@example.com');
  fireEvent.press(screen.getByText('Add'));
  type('zoe@example');
  fireEvent.press(screen.getByText('Invite'));
  expect(await screen.findByText('Email is in an invalid format.')).toBeVisible();
  type('zoe@example.com');
  const sent = await sandbox.hold({ operation: 'inviteEmailInstallApp' });
  fireEvent.press(screen.getByText('Invite'));
  await sent.asked();
  await sent.comes();
  await screen.findByText('Your invitation has been sent');
  const asked = await sandbox.requests('inviteEmailInstallApp');
  expect(asked.map(({ variables }) => variables)).toMatchObject([
    { input: { emails: 'kim@example.com;zoe@example.com' } },
  ]);
});
