import { useState } from 'react';
import { Box } from '../box';
import { Button } from '../button';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import * as Kit from '.';

export default { title: 'Drawers/Modal' };

const Modal = playable(Kit.ModalCustom, {
  controls: { duration: 300, transparent: false },
  actions: ['onShow', 'onDismiss'],
});
const Nothing = playable(Kit.NoResultsFound, {
  controls: { text: '', color: '', hasPicture: true },
});

export function ModalCustom() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button text="Open" onPress={() => setOpen(true)} />
      <Modal visible={isOpen} onRequestClose={() => setOpen(false)}>
        <Box flex center gap={16} backgroundColor={LightTheme.colors.white}>
          <Text variants="h5">A whole screen</Text>
          <Button text="Close" onPress={() => setOpen(false)} />
        </Box>
      </Modal>
    </>
  );
}

export const NoResultsFound = () => <Nothing />;
