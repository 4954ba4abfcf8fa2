import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { allowInSettings, scaled, translate as common } from '@/core';
import {
  Button,
  Divider,
  LightTheme,
  Loading,
  SearchBar,
  Text,
  VerticalList,
  withIconResizeHOC,
} from '@/common-ui';
import type { ContactRecord } from '@/platform/contacts';
import { translate } from '../texts';
import { ContactItem } from './ContactItem';
import type { useContactBook } from './useContactBook';

type ContactBookProps = {
  book: ReturnType<typeof useContactBook>;
  isFound: (contact: ContactRecord, text: string) => boolean;
  /** Where several can be chosen: whether somebody is. */
  isSelected?: (contact: ContactRecord) => boolean;
  showsEmail?: boolean;
  onPress: (contact: ContactRecord) => void;
  /** Between the search and the list. */
  counter?: ReactNode;
  /** Below the list. */
  footer?: ReactNode;
  testID: string;
};

const Refused = ({ testID }: { testID: string }) => (
  <View style={styles.refused} testID={testID}>
    {withIconResizeHOC(icons.inviteUser.notGrantPermissionContact, { s: 120 })}
    <Text variants="bodyLarge" textAlignCenter>
      {translate('more.inviteFriends.notGrantPermissionContact')}
    </Text>
    <Button text={common('openSettings')} onPress={() => void allowInSettings('contacts')} />
  </View>
);

const Line = () => <Divider />;

/** The phone's contacts with a search, or the way to let us read them. */
export function ContactBook({
  book: { contacts, isRefused },
  isFound,
  isSelected,
  showsEmail,
  onPress,
  counter,
  footer,
  testID,
}: ContactBookProps) {
  const [text, setText] = useState('');
  if (isRefused) return <Refused testID={`${testID}-image-not-grant-permission`} />;
  if (!contacts) return <Loading style={styles.reading} />;
  return (
    <>
      <View style={styles.search}>
        <SearchBar
          editable
          maxLength={100}
          value={text}
          onChangeText={setText}
          style={styles.round}
          testID={`${testID}-search-bar`}
        />
      </View>
      {counter}
      <VerticalList
        data={contacts.filter((contact) => isFound(contact, text))}
        search={text}
        keyExtractor={({ recordID }) => recordID}
        renderItem={({ item }) => (
          <ContactItem
            contact={item}
            isSelected={isSelected?.(item)}
            showsEmail={showsEmail}
            onPress={() => onPress(item)}
            testID={`${testID}-item-${item.recordID}`}
          />
        )}
        extraData={isSelected}
        ItemSeparatorComponent={Line}
        extensionProps={{ isShowEmpty: true, emptyString: common('noResultsFound') }}
        testIDs={{ empty: `${testID}-empty-view` }}
        testID={`${testID}-list`}
      />
      {footer}
    </>
  );
}

const { borderWidths, components, sizes, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  refused: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(space[4]),
    padding: scaled(space[8]),
  },
  reading: { flex: 1 },
  search: { paddingHorizontal: scaled(sizes.horizontalPadding), paddingVertical: scaled(space[3]) },
  round: { borderRadius: borderWidths.massive * 2 },
});
