import { Box } from '../box';
import { playable } from '../helpers/playable';
import { SelectionChip as PlainSelectionChip, type SelectionChipProps } from '.';

export default { title: 'Selection/SelectionChip' };

const SelectionChip = playable(PlainSelectionChip, {
  controls: { text: '', focused: true, disabled: false, color: '' },
  actions: ['onPress'],
});

const Sample = (props: SelectionChipProps) => (
  <Box center>
    <SelectionChip text="Selection Chip" testID="selection_chip" {...props} />
  </Box>
);
export const Active = () => <Sample />;
export const Disabled = () => <Sample focused={false} disabled />;
export const InActive = () => <Sample focused={false} />;
