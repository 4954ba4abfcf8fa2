import { fireEvent, screen } from '@testing-library/react-native';
import { simulate } from '@/platform/simulation';
import { renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';
import { ContactPicker } from '../contacts/ContactPicker';
import { channels } from './channel';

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
  // Each chip reads its address when it is drawn.
  const draw = jest.spyOn(channels.EMAIL, 'addressOf');
  type('zoe@example');
  expect(draw).not.toHaveBeenCalled();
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

it('opens the contacts with those who are picked already, and adds all others to them', async () => {
  const contactOf = (name: string) => ({
    ...{ recordID: name, givenName: name, emailAddresses: [] },
    phoneNumbers: [{ number: '+12425550100' }],
  });
  const [ann, ben, kim] = ['Ann', 'Ben', 'Kim'].map(contactOf);
  simulate({ contacts: [ann!, ben!], permissions: { contacts: 'granted' } });
  const onAdd = jest.fn();
  setUpStore();
  await renderScreen(() => (
    <ContactPicker
      visible
      inviteType="PHONE"
      selected={[kim!, ann!]}
      onAdd={onAdd}
      onDismiss={() => undefined}
      testID="contacts"
    />
  ));
  expect(await screen.findByTestId('contacts-item-Ann-selected')).toBeVisible();
  expect(screen.getByTestId('contacts-item-Ben-unselected')).toBeVisible();
  fireEvent.press(screen.getByText('Select All'));
  fireEvent.press(await screen.findByText('Add (3)'));
  expect(onAdd).toHaveBeenCalledWith([kim, ann, ben]);
});
