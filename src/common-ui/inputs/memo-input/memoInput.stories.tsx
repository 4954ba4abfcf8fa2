import { Box } from '../../box';
import { fieldControls, live } from '../LiveField';
import { playable } from '../../helpers/playable';
import { MemoInput } from '.';

export default { title: 'Inputs/MemoInput' };

const Field = playable(live(MemoInput), {
  controls: { label: '', placeholder: '', isCount: false, ...fieldControls },
});

export const Memo = () => (
  <Box gap={16}>
    <Field label="Memo" placeholder="Your message" maxLength={100} />
    <Field
      label="Memo"
      value="For the groceries of last week, the taxi on Friday and half of the cake that we brought to the party."
    />
  </Box>
);
