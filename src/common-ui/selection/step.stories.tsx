import { Box } from '../box';
import { playable } from '../helpers/playable';
import { Radio as PlainRadio, Step as PlainStep } from '.';

export default { title: 'Selection/StepAndRadio' };

const Radio = playable(PlainRadio, {
  controls: { value: false, disabled: false, color: '' },
  actions: ['onToggle'],
});
const Step = playable(PlainStep, {
  controls: { numberNode: 3, activePos: -1, activeColor: '', unActiveColor: '' },
});

export const Steps = () => (
  <Box gap={24}>
    <Step />
    <Step activePos={0} />
    <Step activePos={1} completedPos={[0]} />
    <Step numberNode={2} activePos={1} completedPos={[0, 1]} />
  </Box>
);
export const Radios = () => (
  <Box row center gap={24}>
    <Radio />
    <Radio value />
    <Radio value disabled />
  </Box>
);
