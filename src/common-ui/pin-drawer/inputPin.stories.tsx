import { Box } from '../box';
import { playable } from '../helpers/playable';
import { InputPin as PlainInputPin } from '.';

export default { title: 'Payment/InputPin' };

const InputPin = playable(PlainInputPin, {
  controls: {
    pin: '',
    pinLength: 4,
    checkingStatus: ['NOT_CHECK', 'CHECKING', 'CHECKED', 'ERROR'],
    isOnColor: false,
  },
});

const story = (pin: string, checkingStatus: 'CHECKING' | 'NOT_CHECK') =>
  function Story() {
    return (
      <Box center>
        <InputPin pin={pin} pinLength={4} checkingStatus={checkingStatus} />
      </Box>
    );
  };

export const Checking = story('', 'CHECKING');
export const Empty = story('', 'NOT_CHECK');
export const HavePinValue = story('12', 'NOT_CHECK');
