import { Box } from '../../box';
import { playable } from '../../helpers/playable';
import { CodeField as PlainCodeField } from '.';

export default { title: 'Inputs/CodeField' };

const CodeField = playable(PlainCodeField, {
  controls: { label: '', length: 4, digits: '', isWrong: false, isOnColor: false },
});

const code = { length: 4, label: 'Code', isWrong: false, onChange: () => undefined };

export const States = () => (
  <Box gap={24}>
    <CodeField {...code} digits="" testID="empty" />
    <CodeField {...code} digits="12" testID="begun" />
    <CodeField {...code} digits="1234" isWrong testID="wrong" />
  </Box>
);
