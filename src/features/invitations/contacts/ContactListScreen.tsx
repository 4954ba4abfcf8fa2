import { StyleSheet } from 'react-native';
import { NavigationService, unUnicodeMatch, useRouteParams } from '@/core';
import { Container, Header, LightTheme, removeNonNumericChars } from '@/common-ui';
import type { ContactRecord } from '@/platform/contacts';
import { translate } from '../texts';
import { ContactBook } from './ContactBook';
import { useContactBook } from './useContactBook';

const numberOf = ({ phoneNumbers }: ContactRecord) => phoneNumbers[0]?.number ?? '';

const isFound = (contact: ContactRecord, text: string) =>
  unUnicodeMatch(removeNonNumericChars(numberOf(contact)), text) ||
  unUnicodeMatch(`${contact.familyName ?? ''} ${contact.givenName ?? ''}`, text);

/** Where the member picks one phone number from the contacts, for the screen that has asked for it. */
export default function ContactListScreen() {
  const { onGoBack, callingCodeParam = '' } = useRouteParams<'contactListScreen'>();
  const book = useContactBook(
    (contact) =>
      !!numberOf(contact) && removeNonNumericChars(numberOf(contact)).startsWith(callingCodeParam),
  );
  return (
    <Container
      hasSpaceGradient={false}
      style={styles.page}
      HeaderComponentContainer={<Header title={translate('more.inviteFriends.contactHeader')} />}
    >
      <ContactBook
        book={book}
        isFound={isFound}
        onPress={(contact) => {
          onGoBack?.(numberOf(contact));
          NavigationService.goBack();
        }}
        testID="contact-list"
      />
    </Container>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: LightTheme.colors.white } });
