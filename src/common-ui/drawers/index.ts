import { FullScreenImageDrawer } from '../media';
import { CashbackRewardDrawer } from './CashbackRewardDrawer';
import { MultipleDrawer, MultipleDrawerWithSearch } from './MultipleDrawer';
import { SearchDrawer } from './SearchDrawer';
import { SingleDrawer } from './SingleDrawer';
import { SingleDrawerServices } from './SingleDrawerServices';
import { SingleDrawerWithSearch } from './SingleDrawerWithSearch';

/** The sheets that something is chosen in. Each is shown while its `visible` is true. */
export const Drawer = {
  SingleSelect: SingleDrawerWithSearch,
  MultipleSelect: MultipleDrawerWithSearch,
  SingleSelectWithoutSearch: SingleDrawer,
  MultipleSelectWithoutSearch: MultipleDrawer,
  Search: SearchDrawer,
  CashbackReward: CashbackRewardDrawer,
  SingleSelectService: SingleDrawerServices,
  FullScreenImage: FullScreenImageDrawer,
};

export { Checkbox } from './Checkbox';
export type { DrawerItem } from './ChoiceDrawer';
export { ItemDrawer, type ItemDrawerProps } from './ItemDrawer';
export type { HomeServiceRecord } from './SingleDrawerServices';
export { TabItem } from './TabItem';
