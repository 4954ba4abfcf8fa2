import { Box } from '../../box';
import { playable } from '../../helpers/playable';
import { PointItem as PlainPointItem, PointItemHeader as PlainPointItemHeader } from '.';

export default { title: 'Inputs/PointItem' };

const PointItem = playable(PlainPointItem, {
  controls: { title: '', value: '', isUnlimited: false },
});
const PointItemHeader = playable(PlainPointItemHeader, { controls: { title: '' } });

export const Day = () => (
  <Box>
    <PointItemHeader title="Friday, March 25" />
    <PointItem
      title="Payment at Bahama Breeze Grocers in the harbour of Nassau"
      value="+1,250 pts"
    />
    <PointItem title="Invited friends" isUnlimited onPressInfo={() => undefined} />
  </Box>
);
