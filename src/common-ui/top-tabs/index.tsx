import { Box } from '../box';
import { TopTabList, type TopTab } from './TopTabList';

export { TopTabList, type TopTab } from './TopTabList';
export { TopTabNavigator } from './TopTabNavigator';

/** The top tabs of the wallet and of the reward options, by the keys that the configuration gives them. */
export const WalletTabKeys = {
  cards: 'cards',
  giftCards: 'giftCards',
  tickets: 'tickets',
  coupons: 'walletCoupons',
  punchCards: 'punchCards',
  points: 'points',
  loyaltyCards: 'loyaltyCards',
  rewardOptionGiftCards: 'rewardOptionGiftCards',
  rewardOptionProducts: 'rewardOptionProducts',
} as const;

type TabBarProps = {
  testID?: string;
  tabs: TopTab[];
  initialTab?: string;
  onTabChange?: (key: string) => void;
};

/** Top tabs for a caller that has their descriptions already. */
export const TabBar = ({ testID, tabs, initialTab = 'cards', onTabChange }: TabBarProps) => (
  <Box flex={1} testID={testID}>
    <TopTabList tabs={tabs} initTab={initialTab} onTabChange={onTabChange} />
  </Box>
);
