import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showError } from '@/api';
import { convertToNumberSafely, scaled, toggled, translate as common } from '@/core';
import {
  Button,
  DrawerSheet,
  Failed,
  LightTheme,
  Loading,
  Mark,
  Row,
  type SheetHandle,
  Text,
  toastSuccess,
  useOnceDrawn,
  withIconResizeHOC,
} from '@/common-ui';
import { addPlimToGroups } from './groupCases';
import { NewGroupDrawer } from './NewGroupDrawer';
import type { Person } from './person';
import { Portrait } from './Portrait';
import { translate } from './texts';
import { useGroups } from './useGroups';

type GroupDrawerProps = { person: Person; onDismiss: () => void };

/** Puts somebody into some of the member's groups. */
export default function GroupDrawer({ person, onDismiss }: GroupDrawerProps) {
  const sheet = useRef<SheetHandle>(null);
  const groups = useGroups();
  const [tags, setTags] = useState<number[]>([]);
  const [isMissing, setMissing] = useState(false);
  const [isAdding, setAdding] = useState(false);
  const [isNaming, setNaming] = useState(false);

  const add = useOnceDrawn(async () => {
    setMissing(!tags.length);
    if (!tags.length) return;
    setAdding(true);
    const outcome = await addPlimToGroups({ person, tags });
    setAdding(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    sheet.current?.close();
    toastSuccess(translate('myConnection.successful'));
  });
  return (
    <>
      <DrawerSheet
        sheet={sheet}
        // It makes way for the name of a new group, and is back after that.
        visible={!isNaming}
        onDismiss={() => !isNaming && onDismiss()}
        title={translate('myConnection.addToGroup')}
        dismissibleBackButton={isAdding}
        testID="group_drawer"
        footer={
          <View style={styles.footer}>
            <Button
              type="linked"
              size="small"
              iconLeading={withIconResizeHOC(icons.plusCustom, { s: 24, color: colors.primary })}
              text={translate('myConnection.createANewGroup')}
              disabled={isAdding}
              onPress={() => setNaming(true)}
              testID="group_drawer_new"
            />
            <Button
              text={common('continue')}
              loading={isAdding}
              onPress={add}
              testID="group_drawer_continue"
            />
          </View>
        }
      >
        <Portrait person={person} />
        <Text variants="bodyLarge" color={colors.grayscale60} textAlignCenter>
          {translate('myConnection.plCreateANewGroup')}
        </Text>
        {isMissing && (
          <Text variants="bodyLarge" color={colors.error} textAlignCenter role="alert">
            {translate('myConnection.plSelectAGroup')}
          </Text>
        )}
        <View style={styles.groups}>
          {groups.isWaiting && <Loading size="small" />}
          {!groups.isWaiting && !groups.firstLoaded && <Failed retry={() => groups.reload()} />}
          {groups.items.map(({ tagsId, tagsName }, index) => {
            const tag = convertToNumberSafely(tagsId);
            const isOn = tags.includes(tag);
            return (
              <Row
                key={index}
                role="checkbox"
                aria-checked={isOn}
                leading={<Mark isOn={isOn} />}
                title={tagsName ?? ''}
                onPress={() => setTags((before) => toggled(before, tag))}
                style={styles.group}
              />
            );
          })}
        </View>
      </DrawerSheet>
      <NewGroupDrawer visible={isNaming} onDismiss={() => setNaming(false)} />
    </>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  groups: { paddingHorizontal: scaled(space[4]), paddingVertical: scaled(space[2]) },
  group: { minHeight: 44, gap: scaled(space[3]) },
  footer: { gap: scaled(space[2]), padding: scaled(space[4]) },
});
