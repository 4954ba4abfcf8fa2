import { Box } from '../../box';
import { PointItem, PointItemHeader } from '.';

export default { title: 'Inputs/PointItem' };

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
