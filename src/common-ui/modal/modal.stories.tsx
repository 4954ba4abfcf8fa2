import { useState } from 'react';
import { Box } from '../box';
import { Button } from '../button';
import { Text } from '../text';
import { LightTheme } from '../theme';
import * as Kit from '.';

export default { title: 'Drawers/Modal' };

export function ModalCustom() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button text="Open" onPress={() => setOpen(true)} />
      <Kit.ModalCustom visible={isOpen} onRequestClose={() => setOpen(false)}>
        <Box flex center gap={16} backgroundColor={LightTheme.colors.white}>
          <Text variants="h5">A whole screen</Text>
          <Button text="Close" onPress={() => setOpen(false)} />
        </Box>
      </Kit.ModalCustom>
    </>
  );
}

export const NoResultsFound = () => <Kit.NoResultsFound />;
