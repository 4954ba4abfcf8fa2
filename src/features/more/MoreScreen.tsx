import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getUnread, scaled } from '@/core';
import {
  Button,
  Container,
  Content,
  ErrorBoundary,
  LightTheme,
  Section,
  SectionItem,
  useInsets,
} from '@/common-ui';
import { menu, type MenuItem } from './menu';
import { ProfileHeader } from './ProfileHeader';
import { useMoreScreen } from './useMoreScreen';
import { translate } from './texts';

type RowProps = Pick<
  ComponentProps<typeof SectionItem>,
  'isFirstSectionItem' | 'isEndSectionItem'
> & { item: MenuItem; onPress: () => void };
type Root = Parameters<typeof getUnread>[0];

function Row({ item, ...rest }: RowProps) {
  const unread = useSelector((root: Root) => getUnread(root, item.key));
  return (
    <SectionItem
      {...rest}
      itemData={{ title: translate(item.title), icon: item.icon, mode: 'link' }}
      showBadgeNumber={unread > 0}
      numberBadge={unread}
      testID={`more-screen_${item.key}`}
    />
  );
}
/** The card that it stands in knows it by the tag of its kind. */
const MenuRow = Object.assign(Row, { module: SectionItem.module });

/** The last tab: the member, and the ways to everything that has no tab of its own. */
export default function MoreScreen() {
  const more = useMoreScreen();
  const { top } = useInsets();
  return (
    <Container hasSpaceGradient={false} testID="more-screen">
      <View style={{ height: top }} />
      <Content
        // Who has signed out sees the top, not the place where the button was.
        key={more.isLoggedIn ? 'member' : 'guest'}
        scrollEnabled
      >
        <ErrorBoundary shows={more.kyc}>
          <ProfileHeader more={more} />
        </ErrorBoundary>
        {menu.map(({ title, items }) => (
          <Section.Container key={title} style={styles.section}>
            <Section.Header title={translate(title)} style={styles.title} />
            {items.map((item) => (
              <MenuRow key={item.key} item={item} onPress={() => more.openItem(item)} />
            ))}
          </Section.Container>
        ))}
        {more.isLoggedIn && (
          <Button
            type="secondary"
            text={translate('more.btnSignOut')}
            onPress={more.confirmSignOut}
            testID="more-screen_sign_out"
          />
        )}
      </Content>
    </Container>
  );
}

const { space } = LightTheme;
const gap = scaled(space[4]);

const styles = StyleSheet.create({
  section: { marginBottom: gap },
  title: { paddingTop: gap, paddingHorizontal: gap },
});
