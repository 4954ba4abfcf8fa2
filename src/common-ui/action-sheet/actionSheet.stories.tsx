import { useRef } from 'react';
import { Button } from '../button';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import type { SheetHandle } from '../sheet';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import { ActionSheet as PlainActionSheet, BottomSheetModal as PlainBottomSheetModal } from '.';

export default { title: 'Drawers/ActionSheet' };

const ActionSheet = playable(PlainActionSheet, {
  controls: { header: '' },
  actions: ['onOpened', 'onClosed', 'onSelected', 'onCancel'],
});
const BottomSheetModal = playable(PlainBottomSheetModal, { actions: ['onOpened', 'onClosed'] });

const { icons } = LightTheme.components;

export function Actions() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Open the invitations" onPress={() => sheet.current?.open()} />
      <ActionSheet
        ref={sheet}
        header="Invite a friend"
        unActiveItems={['contacts']}
        actions={[
          {
            key: 'email',
            title: 'E-mail',
            subTitle: 'To one or several addresses',
            leadingIcon: withIconResizeHOC(icons.email, { s: 24 }),
            isNavigate: true,
          },
          { key: 'message', title: 'Message', isNavigate: true },
          { key: 'contacts', title: 'From your contacts', subTitle: 'Not allowed on this phone' },
        ]}
      />
    </>
  );
}

export function FromItems() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Open the card’s options" onPress={() => sheet.current?.open()} />
      <BottomSheetModal
        actionSheetRef={sheet}
        items={[
          {
            text: 'Remove Card',
            leadingIcon: { iconType: 'HOC', iconName: 'trashCartProductItem', iconSize: 24 },
          },
        ]}
      />
    </>
  );
}
