import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService, scaled, scaledSize } from '@/core';
import {
  Container,
  getConfigurableColor,
  Header,
  IconButton,
  Image,
  LightTheme,
  Row,
  VerticalList,
  withIconResizeHOC,
} from '@/common-ui';
import type { ConnectionGroup } from '@/domain/connections/groupCases';
import { NewGroupDrawer } from '@/domain/connections/NewGroupDrawer';
import { PersonLine, PersonToCome } from '@/domain/connections/PersonRow';
import { useGroups } from '@/domain/connections/useGroups';
import { translate } from '../texts';

const GroupItem = ({ group }: { group: ConnectionGroup }) => (
  <Row
    leading={
      <Image rounded source={{ uri: group.imageSmall ?? undefined }} style={styles.picture} />
    }
    title={group.tagsName ?? ''}
    titleVariant="bodyLargeBold"
    onPress={() => NavigationService.navigate('connectionGroupDetail', { groupInfo: group })}
    style={styles.group}
  />
);

/** The groups that the member has put connections into. */
export default function MyConnectionsScreen() {
  const groups = useGroups();
  const [isNaming, setNaming] = useState(false);
  return (
    <Container
      hasSpaceGradient={false}
      testID="MyConnectionsScreen_container"
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: translate('myConnection.title'),
        rightActionComponent: (
          <IconButton
            accessibilityLabel={translate('myConnection.createNewGroup')}
            icon={() =>
              withIconResizeHOC(icons.moreScreen.addNewGroup, {
                s: 24,
                color: getConfigurableColor(LightTheme),
              })
            }
            onPress={() => setNaming(true)}
            testID="MyConnectionsScreen_addGroup"
          />
        ),
      }}
    >
      <VerticalList
        list={groups}
        keyExtractor={({ tagsId }) => String(tagsId)}
        renderItem={({ item }) => <GroupItem group={item} />}
        renderSkeleton={() => <PersonToCome />}
        ItemSeparatorComponent={PersonLine}
        extensionProps={{ isShowEmpty: false }}
        contentContainerStyle={styles.groups}
        testIDs={{
          area: 'MyConnectionsScreen_content',
          skeleton: 'MyConnectionsScreen_skeleton',
        }}
        testID="MyConnectionsScreen_listGroup"
      />
      <NewGroupDrawer visible={isNaming} onDismiss={() => setNaming(false)} />
    </Container>
  );
}

const { components, sizes, space } = LightTheme;
const { icons } = components;
const side = scaledSize.scale(64);

const styles = StyleSheet.create({
  groups: { paddingTop: scaled(space[2]) },
  group: {
    gap: scaled(space[3]),
    minHeight: scaledSize.scale(80),
    paddingHorizontal: scaled(sizes.horizontalPadding),
  },
  picture: { width: side, height: side },
});
