import { useState } from 'react';
import { Box } from '../box';
import { playable } from '../helpers/playable';
import { Checkbox as PlainCheckbox } from '.';

export default { title: 'Drawers/Checkbox' };

const Checkbox = playable(PlainCheckbox, {
  controls: { value: false, indeterminate: false, disabled: false, color: '', uncheckedColor: '' },
});

export const States = () => (
  <Box row center gap={16}>
    <Checkbox aria-label="Off" />
    <Checkbox aria-label="On" value />
    <Checkbox aria-label="Some" indeterminate />
    <Checkbox aria-label="Off, locked" disabled />
    <Checkbox aria-label="On, locked" disabled value />
  </Box>
);

export function Ticked() {
  const [value, setValue] = useState(true);
  return <Checkbox aria-label="Use all points" value={value} onToggle={setValue} />;
}
