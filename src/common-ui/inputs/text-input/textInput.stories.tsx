import { Box } from '../../box';
import { fieldControls, live } from '../LiveField';
import { playable } from '../../helpers/playable';
import { TextInput } from '.';

export default { title: 'Inputs/TextInput' };

const Field = playable(live(TextInput), {
  controls: {
    label: '',
    placeholder: '',
    variant: [
      'textInput',
      'dropdown',
      'timePicker',
      'datePicker',
      'phoneNumberInput',
      'amountInput',
      'pointInput',
    ],
    isOptional: false,
    moreInfo: false,
    disabled: false,
    secure: false,
    ...fieldControls,
  },
});
const column = { gap: 16 };

export const Variants = () => (
  <Box {...column}>
    <Field label="First name" placeholder="Enter your first name" moreInfo />
    <Field label="Address" isOptional area placeholder="Street, number" />
    <Field variant="dropdown" label="Island" placeholder="Select your island" />
    <Field variant="datePicker" label="Date of birth" value="03/25/1990" />
    <Field variant="timePicker" placeholder="HH:MM" />
    <Field variant="amountInput" label="Amount" value="1250.50" />
    <Field variant="pointInput" label="Points" value="150" />
  </Box>
);

export const States = () => (
  <Box {...column}>
    <Field value="Normal" />
    <Field value="Read only" status="readOnly" />
    <Field value="Disabled" disabled />
    <Field value="Accepted" status="success" messageSuccess="Looks good." />
    <Field
      value="12"
      status="error"
      messageDescription="As printed on the notice, such as 123456/1234."
      messageError="This case number is too short."
    />
  </Box>
);
