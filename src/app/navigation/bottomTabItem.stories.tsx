import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { type TabEntry, translate } from '@/core';
import { Box, NavigationBar as Bar, playable, Text } from '@/common-ui';
import { MockNavBarList } from '@/domain/samples';
import { BottomTabItem as PlainBottomTabItem } from './BottomTabItem';
import { isTabAllowed } from './tabs';

export default { title: 'Navigation/BottomTabItem' };

const BottomTabItem = playable(PlainBottomTabItem, { controls: { isFocused: false } });

// They say their words themselves, in place of a text's key.
const tabs = MockNavBarList as unknown as TabEntry[];

const row = (isFocused: boolean) => (
  <Box row height={56}>
    {tabs.map((tab) => (
      <BottomTabItem key={tab.key} tab={tab} isFocused={isFocused} onPress={() => undefined} />
    ))}
  </Box>
);

export const Active = () => row(true);
export const UnActive = () => row(false);

const screens = tabs.map((tab) => ({
  name: tab.name,
  canActivate: [isTabAllowed(tab)],
  component: () => (
    <Box flex center>
      <Text variants="h5">{translate(tab.textTranslate)}</Text>
    </Box>
  ),
  options: {
    headerShown: false,
    tabBarButton: ({ onPress, ...state }: BottomTabBarButtonProps) => (
      <BottomTabItem
        tab={tab}
        isFocused={!!state['aria-selected']}
        onPress={onPress as () => void}
      />
    ),
  },
}));

export const NavigationBar = () => (
  <Box height={400}>
    <NavigationContainer>
      <Bar initialTab="HomeTab" screensProps={screens} />
    </NavigationContainer>
  </Box>
);
