import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, unUnicodeMatch } from '@/core';
import {
  Button,
  Container,
  Footer,
  Header,
  LightTheme,
  ModalCustom,
  Text,
  useOnceDrawn,
} from '@/common-ui';
import type { ContactRecord } from '@/platform/contacts';
import { InviteType } from '../invitation';
import { channels } from '../invitees/channel';
import { translate } from '../texts';
import { ContactBook } from './ContactBook';
import { useContactBook } from './useContactBook';

type Choice = {
  inviteType: InviteType;
  /** Who is picked when it opens: nobody, unless it is said. */
  selected?: ContactRecord[];
  /** Hears of those whom the member has picked. */
  onAdd: (contacts: ContactRecord[]) => void;
  onDismiss: () => void;
  testID: string;
};

/** Each opening starts anew. */
function Picker({ inviteType, selected = [], onAdd, onDismiss, testID }: Choice) {
  const { addressOf } = channels[inviteType];
  const book = useContactBook((contact) => !!addressOf(contact));
  const [picked, setPicked] = useState(selected);
  const all = book.contacts ?? [];
  const ids = new Set(picked.map(({ recordID }) => recordID));
  const isPicked = ({ recordID }: ContactRecord) => ids.has(recordID);
  const others = all.filter((contact) => !isPicked(contact));
  const hasAll = all.length > 0 && !others.length;
  const add = useOnceDrawn(() => {
    onAdd(picked);
    onDismiss();
  });

  return (
    <ContactBook
      book={book}
      isFound={(contact, text) => unUnicodeMatch(addressOf(contact) ?? '', text)}
      isSelected={isPicked}
      showsEmail={inviteType === InviteType.EMAIL}
      onPress={(contact) =>
        setPicked((before) => {
          const left = before.filter(({ recordID }) => recordID !== contact.recordID);
          return left.length < before.length ? left : [...before, contact];
        })
      }
      counter={
        <View style={styles.counter}>
          <Text variants="body" style={styles.count}>
            <Text variants="bodyBold" testID={`${testID}-num-selected`}>
              {picked.length}
            </Text>
            {translate('more.inviteFriends.counterHeadline1')}
            <Text variants="bodyBold" testID={`${testID}-total-item`}>
              {all.length}
            </Text>
            {translate('more.inviteFriends.counterHeadline2')}
          </Text>
          <Button
            type="linked"
            size="small"
            text={translate(`more.inviteFriends.${hasAll ? 'btnUnSelectAll' : 'btnSelectAll'}`)}
            onPress={() => setPicked(hasAll ? [] : [...picked, ...others])}
            testID={`${testID}-button-select`}
          />
        </View>
      }
      footer={
        <Footer paddingTop="3" paddingBottom="3">
          <Button
            text={translate('more.inviteFriends.buttonAddContact', {
              numContact: picked.length ? ` (${picked.length})` : '',
            })}
            onPress={add}
            testID={`${testID}-add-button`}
          />
        </Footer>
      }
      testID={testID}
    />
  );
}

/** A whole screen where the member picks people from the phone's contacts. */
export const ContactPicker = ({ visible, ...choice }: Choice & { visible: boolean }) => {
  const title = translate('more.inviteFriends.contactHeader');
  return (
    <ModalCustom visible={visible} label={title} onRequestClose={choice.onDismiss}>
      <Container
        hasSpaceGradient={false}
        style={styles.page}
        testID={choice.testID}
        HeaderComponentContainer={Header}
        headerComponentProps={{ title, backButtonOnPress: choice.onDismiss }}
      >
        <Picker {...choice} />
      </Container>
    </ModalCustom>
  );
};

const { colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: scaled(sizes.horizontalPadding),
    // The button's word has a side of its own.
    paddingRight: scaled(sizes.horizontalPadding - space[3]),
  },
  count: { flexShrink: 1 },
});
