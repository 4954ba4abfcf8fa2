import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, scaledSize } from '@/core';
import {
  DrawerSheet,
  LightTheme,
  Loading,
  type SheetHandle,
  Text,
  Touchable,
  useLatest,
  withIconResizeHOC,
} from '@/common-ui';
import type { PictureName } from '@/icons';
import { iconAt } from '@/icons';
import { InteractionType } from '../cards/vocabulary';
import { Grouping } from './Grouping';
import { openChat } from './openChat';
import type { Person } from './person';
import { Portrait } from './Portrait';
import { translate } from './texts';
import { useConnection } from './useConnection';

type ProfileDrawerProps = {
  /** Whom it shows; nobody while it is closed. */
  person?: Person;
  onDismiss: () => void;
  onDisconnectSuccess?: (person: Person) => void;
};

const openTransfer = (friend: Person) =>
  NavigationService.navigate('transferFormScreen', {
    friend,
    interactionType: InteractionType.transfer,
    disabledRecipientPicker: true,
  });

type ActionProps = { icon: PictureName; label: string; isBusy?: boolean; onPress: () => void };

const Action = ({ icon, label, isBusy = false, onPress }: ActionProps) => (
  <Touchable disabled={isBusy} onPress={onPress} style={styles.action}>
    {isBusy ? <Loading size="small" /> : withIconResizeHOC(iconAt(icon), { s: 32 })}
    <Text variants="body">{isBusy ? '...' : label}</Text>
  </Touchable>
);

/** A person near the member, with what the two can do together. */
export function ProfileDrawer({ person, onDismiss, onDisconnectSuccess }: ProfileDrawerProps) {
  const sheet = useRef<SheetHandle>(null);
  const isShown = useLatest((somebody?: Person) => somebody === person);
  const { isConnected, isBusy, toggle, grouping } = useConnection(person, () => {
    if (isShown(person)) sheet.current?.close();
    if (person) onDisconnectSuccess?.(person);
  });
  function leaveTo(open: (person: Person) => void) {
    sheet.current?.close();
    if (person) open(person);
  }
  return (
    <>
      <DrawerSheet
        sheet={sheet}
        visible={!!person && !grouping.person}
        onDismiss={onDismiss}
        title={translate('proximity.profile')}
      >
        {!!person && <Portrait person={person} />}
        <View style={styles.actions}>
          <Action
            icon={isConnected ? 'connectionRemove' : 'connectionAdd'}
            label={translate(isConnected ? 'proximity.disconnect' : 'proximity.connect')}
            isBusy={isBusy}
            onPress={toggle}
          />
          <Action
            icon="messagesIcon"
            label={translate('proximity.message')}
            onPress={() => leaveTo(openChat)}
          />
          <Action
            icon="moneyTransfer"
            label={translate('proximity.transfer')}
            onPress={() => leaveTo(openTransfer)}
          />
        </View>
      </DrawerSheet>
      <Grouping {...grouping} />
    </>
  );
}

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: scaled(space[2]), padding: scaled(space[4]) },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scaledSize.scale(86),
    gap: scaled(space[1]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.grayscale2,
  },
});
