import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import {
  Container,
  Divider,
  getConfigurableColor,
  Header,
  IconButton,
  LightTheme,
  SearchRow,
  VerticalList,
  withIconResizeHOC,
} from '@/common-ui';
import { RecipientPicker } from '@/domain/recipients/RecipientPicker';
import { translate } from '../texts';
import { avatarSide, ConversationRow, RowToCome } from './ConversationRow';
import { useConversations } from './useConversations';

const Line = () => <Divider style={styles.line} />;

/** The messages tab: with whom the member talks, the latest first. */
export default function ConversationsScreen() {
  const { list, search, setSearch, isChoosing, setChoosing, talkTo } = useConversations();
  return (
    <Container
      hasSpaceGradient={false}
      HeaderComponentContainer={
        <Header
          title={translate('messages.title')}
          showBackButton={false}
          rightActionComponent={
            <IconButton
              accessibilityLabel={translate('chat.newChat.title')}
              icon={() =>
                withIconResizeHOC(icons.addUserCustom, {
                  s: iconSizes[2],
                  color: getConfigurableColor(LightTheme),
                })
              }
              onPress={() => setChoosing(true)}
              testID="message_add_user"
            />
          }
        />
      }
    >
      <SearchRow
        textInput={search}
        setTextInput={setSearch}
        onSearch={setSearch}
        placeholder={translate('search')}
        testIDs={{ field: 'searchBar_input' }}
      />
      <VerticalList
        list={list}
        search={search}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <ConversationRow conversation={item} testID={`messages_screen_item_${index}`} />
        )}
        renderSkeleton={() => <RowToCome />}
        skeletonCount={7}
        ItemSeparatorComponent={Line}
        extensionProps={{ emptyString: translate('chat.conversationsList.emptyList') }}
        onRefresh={undefined}
        testID="messages_screen_flat_list"
        testIDs={{ empty: 'messages_screen_not_found_image' }}
      />
      <RecipientPicker
        visible={isChoosing}
        title={translate('chat.newChat.title')}
        prompt={translate('chat.newChat.placeHolderSearchModal')}
        onDismiss={() => setChoosing(false)}
        onSelect={talkTo}
      />
    </Container>
  );
}

const { components, iconSizes, sizes, space } = LightTheme;
const { icons } = components;
const styles = StyleSheet.create({
  // From the names on.
  line: { marginLeft: scaled(sizes.horizontalPadding + space[3]) + avatarSide },
});
