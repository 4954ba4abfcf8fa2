import { useState } from 'react';
import { Box } from '../box';
import { Text } from '../text';
import { playable } from '../helpers/playable';
import * as Kit from '.';

export default { title: 'Payment/KeyboardNumeric', isScreen: true };

const Keyboard = playable(Kit.KeyboardNumeric, { controls: { maxLength: 6, disabled: false } });

export const KeyboardNumeric = () => (
  <Box flex justifyEnd>
    <Keyboard value="" testID="keyboard_numeric" />
  </Box>
);

export function TryOut() {
  const [value, setValue] = useState('');
  return (
    <Box flex justifyEnd>
      <Text variants="h4" textAlignCenter>
        {value}
      </Text>
      <Keyboard value={value} onChangeText={setValue} maxLength={6} />
    </Box>
  );
}
