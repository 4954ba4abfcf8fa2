import { Box } from '../box';
import { playable } from '../helpers/playable';
import { Note as PlainNote } from '.';

export default { title: 'Kit/Note' };

const Note = playable(PlainNote, { controls: { children: '', isWarning: false } });

export const Kinds = () => (
  <Box gap={16}>
    <Note>Exchange rate: 1 point = BSD 0.01</Note>
    <Note isWarning>A transaction fee may apply. Ask staff for details</Note>
  </Box>
);
