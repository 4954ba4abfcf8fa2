import { defaultModuleConfiguration } from '@/core';
import { Box } from '@/common-ui';
import { BottomTabItem } from './BottomTabItem';
import { pickTabs } from './tabs';

export default { title: 'Navigation/BottomTabItem' };

const tabs = pickTabs(defaultModuleConfiguration.navBars);

const row = (isFocused: boolean) => (
  <Box row height={56}>
    {tabs.map((tab) => (
      <BottomTabItem key={tab.key} tab={tab} isFocused={isFocused} onPress={() => undefined} />
    ))}
  </Box>
);

export const Active = () => row(true);
export const UnActive = () => row(false);
