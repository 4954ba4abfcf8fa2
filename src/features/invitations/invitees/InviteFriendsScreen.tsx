import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  Button,
  Container,
  Content,
  Footer,
  Header,
  IconButton,
  LightTheme,
  Text,
  TextInputBase,
  withIconResizeHOC,
} from '@/common-ui';
import { keyboard } from '@/platform/keyboard';
import { permissions } from '@/platform/permissions';
import { ContactPicker } from '../contacts/ContactPicker';
import { translate } from '../texts';
import { channels } from './channel';
import { Invitee } from './Invitee';
import { useInviteFriends } from './useInviteFriends';

/** Whether there are contacts to pick from. Nobody is asked whether we may read them. */
function useHasContacts() {
  const [hasContacts, setHasContacts] = useState(false);
  useEffect(() => {
    permissions.check('contacts').then(
      (status) => setHasContacts(status !== 'unavailable'),
      () => undefined,
    );
  }, []);
  return hasContacts;
}

/** Where the member gathers whom to invite, typed or from the contacts, and sends the invitation. */
export default function InviteFriendsScreen() {
  const { inviteType, text, problem, invitees, isSending, ...invite } = useInviteFriends();
  const { headline, placeholder, keyboardType } = channels[inviteType];
  const [isPicking, setPicking] = useState(false);
  const hasContacts = useHasContacts();
  const part = (name: string) => `invite-friend-screen-${name}-${inviteType.toLowerCase()}`;
  const count = invitees.length;
  const people = translate(`more.inviteFriends.${count === 1 ? 'person' : 'people'}`);

  return (
    <Container
      hasSpaceGradient={false}
      style={styles.page}
      testID="invite-friend-screen"
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('more.inviteFriends.title') }}
    >
      <Content scrollEnabled contentContainerStyle={styles.content}>
        <Text variants="bodyLarge" testID={part('headline-description')}>
          {translate(headline)}
        </Text>
        <View style={styles.entry}>
          <View style={styles.field}>
            <TextInputBase.WithRightIcon
              accessibilityLabel={translate(placeholder)}
              placeholder={translate(placeholder)}
              keyboardType={keyboardType}
              autoCapitalize="none"
              returnKeyType="done"
              submitBehavior="submit"
              status={isSending ? 'Readonly' : problem ? 'Error' : 'Normal'}
              messageError={problem}
              value={text}
              onChangeText={invite.setText}
              onSubmitEditing={invite.add}
              iconRight={
                hasContacts && (
                  <IconButton
                    accessibilityLabel={translate('more.inviteFriends.contactHeader')}
                    icon={() => withIconResizeHOC(icons.contact, { s: 24 })}
                    disabled={isSending}
                    onPress={() => {
                      keyboard.dismiss();
                      setPicking(true);
                    }}
                    style={styles.icon}
                    testID={part('btn-open-contact')}
                  />
                )
              }
              testID={part('input')}
            />
          </View>
          <Button
            type="secondary"
            text={translate('more.inviteFriends.buttonAdd')}
            disabled={isSending}
            onPress={invite.add}
            testID={part('btn-add')}
          />
        </View>
        <Text variants="bodyLargeBold">
          {`${translate('more.inviteFriends.sendInvitation', { numberOfPeople: String(count) })} ${people}`}
        </Text>
        {count ? (
          <View style={styles.chips} testID={part('list-contact')}>
            {invitees.map((invitee) => (
              <Invitee
                key={invitee.recordID}
                inviteType={inviteType}
                invitee={invitee}
                isLocked={isSending}
                onRemove={invite.remove}
                testID={part('chip-item')}
              />
            ))}
          </View>
        ) : (
          <View style={styles.nobody} testID={part('empty-contact-icon')}>
            {withIconResizeHOC(icons.noInvitee, { w: 145, h: 140 })}
            <Text variants="bodyLarge" color={colors.secondaryText}>
              {translate('more.inviteFriends.noInvitee')}
            </Text>
          </View>
        )}
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <Button
          text={translate('more.inviteFriends.actionSheet.header')}
          loading={isSending}
          onPress={invite.send}
          testID={part('btn-send-invite')}
        />
      </Footer>
      <ContactPicker
        visible={isPicking}
        inviteType={inviteType}
        onAdd={invite.addContacts}
        onDismiss={() => setPicking(false)}
        testID={part('contact-list-modal')}
      />
    </Container>
  );
}

const { colors, components, space } = LightTheme;
const icons = components.icons.moreScreen.inviteFriendsScreen;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { flexGrow: 1, gap: scaled(space[4]) },
  entry: { flexDirection: 'row', alignItems: 'flex-start', gap: scaled(space[2]) },
  field: { flex: 1 },
  icon: { margin: 0 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(space[2]) },
  nobody: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(space[3]),
    padding: scaled(space[4]),
  },
});
