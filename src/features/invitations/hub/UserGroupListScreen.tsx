import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logger, NavigationService, PopupManager, scaled, translate as common } from '@/core';
import {
  ActionSheet,
  Container,
  Content,
  Header,
  LightTheme,
  type SheetHandle,
  withIconResizeHOC,
} from '@/common-ui';
import { shareText } from '@/platform/messages';
import { type InviteKind, inviteOptions, InviteType, invitationText } from '../invitation';
import { translate } from '../texts';
import { InviteOptionView } from './InviteOptionView';

const kinds: InviteKind[] = ['consumer', 'business', 'consumerWithHelp', 'businessWithHelp'];

/** Where an invitation begins: whom it is for, and which way it goes. */
export default function UserGroupListScreen() {
  const sheet = useRef<SheetHandle>(null);
  const [kind, setKind] = useState<InviteKind>('consumer');

  function choose(chosen: InviteKind) {
    setKind(chosen);
    const open = () => sheet.current?.open();
    if (!inviteOptions[chosen].withHelp) return open();
    PopupManager.instance?.show({
      message: translate('more.inviteFriends.popupBonusTitle'),
      cancelButton: { text: common('cancel') },
      confirmButton: { text: common('agree'), onPress: open },
    });
  }
  const inviteBy = (inviteType: InviteType) =>
    NavigationService.navigate('inviteFriendsScreen', { inviteType, inviteActionType: kind });
  const share = () =>
    void shareText(invitationText(kind)).catch((error: Error) =>
      logger.warn('Nothing shared:', error.message),
    );

  return (
    <Container
      hasSpaceGradient={false}
      style={styles.page}
      HeaderComponentContainer={<Header title={translate('more.inviteFriends.title')} />}
    >
      <Content scrollEnabled contentContainerStyle={styles.cards}>
        {kinds.map((type) => {
          const { title, description } = inviteOptions[type];
          return <InviteOptionView key={type} {...{ type, title, description }} onPress={choose} />;
        })}
      </Content>
      <ActionSheet
        ref={sheet}
        header={translate('more.inviteFriends.actionSheet.header')}
        actions={[
          {
            key: 'invite-email',
            title: translate('more.inviteFriends.actionSheet.emailAction'),
            leadingIcon: withIconResizeHOC(icons.inviteEmail, { s: iconSizes[4] }),
            onPress: () => inviteBy(InviteType.EMAIL),
          },
          {
            key: 'invite-message',
            title: translate('more.inviteFriends.actionSheet.messageAction'),
            leadingIcon: withIconResizeHOC(icons.inviteMessage, { s: iconSizes[4] }),
            onPress: () => inviteBy(InviteType.PHONE),
          },
          {
            key: 'more-action',
            title: translate('more.inviteFriends.actionSheet.moreAction'),
            leadingIcon: withIconResizeHOC(icons.moreOption, { s: iconSizes[4] }),
            onPress: share,
          },
        ]}
        testID="invite_friends"
      />
    </Container>
  );
}

const { colors, components, iconSizes, space } = LightTheme;
const icons = components.icons.inviteUser;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaled(space[4]),
  },
});
