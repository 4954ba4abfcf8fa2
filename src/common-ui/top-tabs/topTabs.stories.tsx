import { NavigationContainer } from '@react-navigation/native';
import { Box } from '../box';
import { Text } from '../text';
import { playable } from '../helpers/playable';
import { TabBar as PlainTabBar, WalletTabKeys } from '.';

export default { title: 'Navigation/TabBar', isScreen: true };

const TabBar = playable(PlainTabBar, { actions: ['onTabChange'] });

const titles = ['Cards', 'Gift Cards', 'Tickets', 'Coupons', 'Punch Cards', 'Points'];

const tabs = titles.map((title, index) => ({
  name: Object.values(WalletTabKeys)[index] ?? title,
  title,
  component: () => (
    <Box flex={1} center>
      <Text variants="body">{title}</Text>
    </Box>
  ),
}));

export const Wallet = () => (
  <NavigationContainer>
    <TabBar tabs={tabs} initialTab={WalletTabKeys.cards} />
  </NavigationContainer>
);
export const Few = () => (
  <NavigationContainer>
    <TabBar tabs={tabs.slice(0, 3)} initialTab={WalletTabKeys.tickets} />
  </NavigationContainer>
);
