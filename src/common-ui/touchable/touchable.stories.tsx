import { Text } from '../text';
import { playable } from '../helpers/playable';
import { Touchable as PlainTouchable } from '.';

export default { title: 'Kit/Touchable' };

const Touchable = playable(PlainTouchable, {
  controls: { disabled: false, dims: true, reach: 0 },
  actions: ['onPress', 'onLongPress'],
});

export const Row = () => (
  <Touchable style={{ minHeight: 44, justifyContent: 'center' }}>
    <Text variants="bodyLarge">It dims while it is pressed</Text>
  </Touchable>
);
