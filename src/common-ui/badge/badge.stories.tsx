import { Box } from '../box';
import { playable } from '../helpers/playable';
import { BadgeNumber as PlainBadgeNumber } from '.';

export default { title: 'Kit/Badge' };

const BadgeNumber = playable(PlainBadgeNumber, { controls: { number: 1 } });

export const Numbers = () => (
  <Box row center gap={16}>
    {[1, 42, 99, 100].map((number) => (
      <BadgeNumber key={number} number={number} />
    ))}
  </Box>
);
