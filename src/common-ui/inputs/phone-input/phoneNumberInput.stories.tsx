import { live } from '../LiveField';
import { playable } from '../../helpers/playable';
import { PhoneInputStatusEnum, PhoneNumberInput, type PhoneNumberInputProps } from '.';

export default { title: 'Inputs/PhoneNumberInput' };

const LiveInput = live(PhoneNumberInput);
const Field = playable(LiveInput, {
  controls: {
    label: '',
    placeholder: '',
    labelColor: '',
    enablePickCallingCode: true,
    disabled: false,
    messageError: '',
    messageDescription: '',
  },
  actions: ['onChangeFormattedText', 'onChangeCountry'],
});
const { ERROR, READ_ONLY } = PhoneInputStatusEnum;
const whole = '5551234';
const begun = '555';

const sample = (properties: PhoneNumberInputProps) => (
  <Field defaultCode="bs" placeholder="e.g. 1234567" {...properties} />
);

export const Default = () => sample({});
export const Disabled = () => sample({ status: READ_ONLY, disabled: true });
export const EmptyWithError = () =>
  sample({ status: ERROR, messageError: 'Phone Number is required.' });
export const Filled = () => sample({ value: whole });
export const FilledWithError = () =>
  sample({ status: ERROR, value: whole, messageError: 'Phone Number is invalid format.' });
export const Focus = () => sample({ autoFocus: true, focusAtOnce: true });
export const ReadOnly = () => sample({ status: READ_ONLY, value: whole });
export const Typing = () => sample({ value: begun, autoFocus: true, focusAtOnce: true });
export const TypingWithError = () =>
  sample({ value: begun, status: ERROR, autoFocus: true, focusAtOnce: true });
export const WithTexts = () =>
  sample({ label: 'Phone Number', messageDescription: 'We send a code to it.' });
