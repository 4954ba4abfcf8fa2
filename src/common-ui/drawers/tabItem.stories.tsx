import { Box } from '../box';
import { playable } from '../helpers/playable';
import { TabItem as PlainTabItem } from '.';

export default { title: 'Drawers/TabItem' };

const TabItem = playable(PlainTabItem, {
  controls: { name: '', textColorActive: '', textColorDeactive: '' },
  actions: [],
});

const Sample = ({ tabIndex }: { tabIndex: number }) => (
  <Box row center height={56}>
    <TabItem index={0} name="Tab Label" tabIndex={tabIndex} />
  </Box>
);
export const Active = () => <Sample tabIndex={0} />;
export const UnActive = () => <Sample tabIndex={1} />;
