import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  Container,
  Divider,
  Header,
  Image,
  LightTheme,
  ModalCustom,
  NoResultsFound,
  type PageAsked,
  SearchBarV2,
  Text,
  Touchable,
  useItemsList,
  VerticalList,
} from '@/common-ui';
import { ownEntry, type RecipientRecord } from './recipient';
import { searchFriends, searchRecipients } from './recipientCases';
import { translate } from './texts';

/** Whom a search finds: everybody, or those whom the member can buy a gift card for. */
const flows = {
  TRANSFER: searchRecipients,
  MESSAGES: searchRecipients,
  GIFT_CARD: searchFriends,
};

type Choice = {
  /** What the recipient is to get. */
  flow?: keyof typeof flows;
  /** Says what to search for. */
  prompt?: string;
  /** Offers the member too, until something is searched for. */
  hasOptionMe?: boolean;
  /** Where a code can be scanned in place of a search. */
  onScan?: () => void;
  onSelect: (recipient: RecipientRecord) => void;
};

type RecipientPickerProps = Choice & {
  visible: boolean;
  onDismiss: () => void;
  title?: string;
};

type RowProps = { recipient: RecipientRecord; onPress: () => void };

const Row = ({ recipient: { name, imageUrl }, onPress }: RowProps) => (
  <Touchable role="button" aria-label={name ?? ''} onPress={onPress} style={styles.row}>
    {!!imageUrl && (
      <Image variant="avatar" rounded source={{ uri: imageUrl }} style={styles.avatar} />
    )}
    <Text variants="bodyLarge" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </Touchable>
);

const Line = () => <Divider style={styles.line} />;

type FoundProps = Required<Pick<Choice, 'flow' | 'onSelect'>> & { keyword: string };

function Found({ flow, keyword, onSelect }: FoundProps) {
  const list = useItemsList<RecipientRecord, PageAsked & { plimName: string }>({
    ask: flows[flow],
    filters: { plimName: keyword, pageSize: 20 },
  });
  return (
    <VerticalList
      list={list}
      renderItem={({ item }) => <Row recipient={item} onPress={() => onSelect(item)} />}
      ItemSeparatorComponent={Line}
      testID="recipient-list"
    />
  );
}

function Search({
  flow = 'TRANSFER',
  prompt = translate('startSearchingToSelectRecipient'),
  hasOptionMe = false,
  onScan,
  onSelect,
}: Choice) {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  const [me] = useState(ownEntry);
  return (
    <>
      <View style={styles.search}>
        <SearchBarV2
          textInput={text}
          setTextInput={setText}
          onSubmitEditing={(typed) => setKeyword(typed.trim())}
          onScan={onScan}
          testID="searchBar"
        />
      </View>
      {!!keyword && <Found flow={flow} keyword={keyword} onSelect={onSelect} />}
      {!keyword && hasOptionMe && <Row recipient={me} onPress={() => onSelect(me)} />}
      {!keyword && !hasOptionMe && <NoResultsFound text={prompt} />}
    </>
  );
}

/** A whole screen that finds people and businesses by name. Each opening starts afresh. */
export const RecipientPicker = ({
  visible,
  onDismiss,
  title = translate('recipient.title'),
  ...choice
}: RecipientPickerProps) => (
  <ModalCustom visible={visible} label={title} onRequestClose={onDismiss}>
    <Container>
      <Header title={title} backButtonOnPress={onDismiss} />
      <Search {...choice} />
    </Container>
  </ModalCustom>
);

const { sizes, space } = LightTheme;
const side = scaledSize.scale(64);

const styles = StyleSheet.create({
  search: { paddingVertical: scaled(space[3]) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    height: scaledSize.scale(80),
    paddingHorizontal: scaled(sizes.horizontalPadding),
  },
  avatar: { width: side, height: side },
  name: { flex: 1 },
  // From the names on.
  line: { marginLeft: scaled(sizes.horizontalPadding + space[3]) + side },
});
