import { Box } from '../box';
import { Note } from '.';

export default { title: 'Kit/Note' };

export const Kinds = () => (
  <Box gap={16}>
    <Note>Exchange rate: 1 point = BSD 0.01</Note>
    <Note isWarning>A transaction fee may apply. Ask staff for details</Note>
  </Box>
);
