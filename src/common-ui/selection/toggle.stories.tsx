import { useState } from 'react';
import { Box } from '../box';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import { Toggle as PlainToggle } from '.';
import { AppVectorIcons } from '../vector-icons';

export default { title: 'Selection/Toggle' };

const Toggle = playable(PlainToggle, {
  controls: {
    disabled: false,
    size: 20,
    thickness: 2,
    activeTrackColor: '',
    inactiveTrackColor: '',
    activeThumbColor: '',
    inactiveThumbColor: '',
  },
});

export const Active = () => (
  <Box center>
    <Toggle aria-label="Sample" value />
  </Box>
);
export const InActive = () => (
  <Box center>
    <Toggle aria-label="Sample" value={false} />
  </Box>
);
export function Pressed() {
  const [value, setValue] = useState(false);
  return (
    <Box center>
      <Toggle aria-label="Sample" value={value} onToggle={setValue} />
    </Box>
  );
}

const { colors } = LightTheme;
const glyph = (name: 'check' | 'close' | 'visibility' | 'visibility-off', color: string) => (
  <AppVectorIcons type="MaterialIcons" name={name} size={16} color={color} />
);

/** Of another size, with colours and marks of its own. */
export function Marked() {
  const [value, setValue] = useState(true);
  return (
    <Box center>
      <Toggle
        aria-label="Sample"
        value={value}
        onToggle={setValue}
        size={32}
        thickness={4}
        activeTrackColor={colors.success}
        inactiveTrackColor={colors.black60}
        renderOnIndicator={() => glyph('check', colors.white)}
        renderOffIndicator={() => glyph('close', colors.white)}
        renderActiveThumbIcon={() => glyph('visibility', colors.black60)}
        renderInactiveThumbIcon={() => glyph('visibility-off', colors.black60)}
      />
    </Box>
  );
}
