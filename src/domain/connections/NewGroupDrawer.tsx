import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { showError } from '@/api';
import { scaled } from '@/core';
import {
  DrawerSheet,
  FormButton,
  FormField,
  LightTheme,
  type SheetHandle,
  TextInputBase,
  useForm,
  useIsMounted,
} from '@/common-ui';
import { createNewConnectionGroup, hasNamesake } from './groupCases';
import { translate } from './texts';

type NewGroupDrawerProps = { visible: boolean; onDismiss: () => void };

/** Starts empty with each opening of the drawer. */
function Entry({ close }: { close: () => void }) {
  const isMounted = useIsMounted();
  const form = useForm({
    initial: { groupName: '' },
    validate: ({ groupName }) => ({
      groupName: groupName.trim()
        ? hasNamesake({ tagsName: groupName }) && translate('myConnection.nameExists')
        : translate('validationMessages.standard070', {
            fieldName: translate('myConnection.groupName'),
          }),
    }),
    async onSubmit({ groupName }) {
      const outcome = await createNewConnectionGroup({ tagsName: groupName.trim() });
      if (outcome.kind !== 'accepted') return showError(outcome);
      // The drawer may be open for another group by now.
      if (isMounted()) close();
    },
  });
  return (
    <View style={styles.entry}>
      <FormField form={form} name="groupName">
        {({ input }) => (
          <TextInputBase.WithLabel
            {...input}
            autoFocus
            focusAtOnce
            label={translate('myConnection.groupName')}
            placeholder={translate('myConnection.plGroupName')}
            testID="new_group_name"
          />
        )}
      </FormField>
      <FormButton form={form} text={translate('myConnection.create')} testID="new_group_create" />
    </View>
  );
}

/** Gives a new group its name. */
export function NewGroupDrawer(props: NewGroupDrawerProps) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <DrawerSheet
      {...props}
      sheet={sheet}
      title={translate('myConnection.createNewGroup')}
      testID="new_group"
    >
      <Entry close={() => sheet.current?.close()} />
    </DrawerSheet>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({ entry: { gap: scaled(space[4]), padding: scaled(space[4]) } });
