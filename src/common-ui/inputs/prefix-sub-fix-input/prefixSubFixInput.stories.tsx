import { Box } from '../../box';
import { live } from '../LiveField';
import { playable } from '../../helpers/playable';
import { PrefixSubFixInput } from '.';

export default { title: 'Inputs/PrefixSubFixInput' };

const Field = playable(live(PrefixSubFixInput), {
  controls: {
    label: '',
    leftLabel: '',
    rightLabel: '',
    placeholder: '',
    disabled: false,
    messageError: '',
  },
});

export const States = () => (
  <Box gap={16}>
    <Field label="Distance" leftLabel="up to" rightLabel="miles" placeholder="0" />
    <Field leftLabel="BSD" value="25" status="error" messageError="This is too little." />
    <Field leftLabel="BSD" value="25" status="readOnly" />
    <Field leftLabel="BSD" value="25" disabled />
  </Box>
);
