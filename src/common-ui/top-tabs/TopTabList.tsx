import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import {
  getMyRewardInfoStore,
  getTenantConfig,
  scaledSize,
  TabBarStatus,
  type LayoutEntry,
  type TabEntry,
} from '@/core';
import { BadgeNumber } from '../badge';
import { HStack } from '../box';
import { useAppear } from '../hooks/useAppear';
import { Text } from '../text';
import { LightTheme } from '../theme';

const { colors, sizes } = LightTheme;
const Tabs = createMaterialTopTabNavigator();

export type TopTab = {
  /** The tab key. */
  name: string;
  title: string;
  component: ComponentType<{ layoutConfig?: LayoutEntry[] }>;
  tabProps?: Partial<TabEntry>;
  /** A tab that the member may not see doesn't exist. */
  isAllowed?: boolean;
};

type TopTabListProps = {
  tabs: TopTab[];
  initTab?: string;
  onTabChange?: (key: string) => void;
  /** The row scrolls sideways instead of sharing the width: unless said, when it is too long for that. */
  isScroll?: boolean;
};

type LabelProps = { tab: TopTab; isFocused: boolean; width: number };

function Label({ tab, isFocused, width }: LabelProps) {
  const showsRewards = useSelector(getTenantConfig)?.showCommissionBonus;
  const unread = useSelector(getMyRewardInfoStore)?.unread ?? 0;
  return (
    <HStack style={[styles.label, { width }]}>
      <Text
        variants="bodyBold"
        textAlignCenter
        color={isFocused ? colors.primary100 : colors.grayscale60}
      >
        {tab.title}
      </Text>
      {showsRewards && tab.name === 'points' && <BadgeNumber number={unread} />}
    </HStack>
  );
}

type PageProps = { tab: TopTab; onShown?: (key: string) => void };

/** Tells that it is shown: it was pressed, or led to from elsewhere. */
function Page({ tab, onShown }: PageProps) {
  useAppear(() => onShown?.(tab.name));
  return <tab.component layoutConfig={tab.tabProps?.layouts} />;
}

/** A row of tabs under a screen's header. */
export function TopTabList({ tabs, initTab, onTabChange, ...rest }: TopTabListProps) {
  const shown = tabs.filter(({ isAllowed = true }) => isAllowed);
  const { isScroll = shown.length * tabWidth > scaledSize.deviceWidth } = rest;
  if (!shown.length) return null;
  const width = isScroll ? scrollingWidth : tabWidth;
  const options: MaterialTopTabNavigationOptions = {
    swipeEnabled: false,
    // A tab asks the server for what it shows: not before somebody opens it.
    lazy: true,
    tabBarScrollEnabled: isScroll,
    tabBarPressOpacity: 0.6,
    tabBarPressColor: colors.primaryOpacity12,
    tabBarStyle: styles.row,
    tabBarItemStyle: isScroll ? [styles.scrollingTab, { width }] : styles.tab,
    tabBarIndicatorStyle: styles.indicator,
    sceneStyle: styles.scene,
  };
  return (
    <Tabs.Navigator
      initialRouteName={shown.some(({ name }) => name === initTab) ? initTab : undefined}
      screenOptions={options}
    >
      {shown.map((tab) => (
        <Tabs.Screen
          key={tab.name}
          name={tab.name}
          options={{
            title: tab.title,
            tabBarLabel: ({ focused }) => <Label tab={tab} isFocused={focused} width={width} />,
          }}
          listeners={{
            tabPress(event) {
              if (tab.tabProps?.status === TabBarStatus.not_development) event.preventDefault();
            },
          }}
        >
          {() => <Page tab={tab} onShown={onTabChange} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

const tabWidth = 91;
/** The last tab in sight is cut in half, which shows that there are more. */
const scrollingWidth =
  scaledSize.deviceWidth / (Math.floor(scaledSize.deviceWidth / tabWidth - 0.5) + 0.5);

const styles = StyleSheet.create({
  label: {
    minHeight: scaledSize.verticalScale(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: {
    elevation: 0,
    boxShadow: 'none',
    borderBottomWidth: 1,
    borderBottomColor: colors.black12,
  },
  // A browser passes over a height here.
  tab: { minHeight: sizes[14] },
  scrollingTab: { minHeight: sizes[14], padding: 0 },
  indicator: { height: 3, bottom: -1, backgroundColor: colors.primary },
  scene: { backgroundColor: colors.gray },
});
