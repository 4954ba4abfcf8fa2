import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import type { TabEntry } from '@/core';
import { LightTheme, useKeyboard, useTabBarInset } from '@/common-ui';
import { BottomTabItem } from './BottomTabItem';

/** The row of tabs at the bottom. It makes room for the keyboard. */
export function BottomTabBar({
  state,
  navigation,
  tabs,
}: BottomTabBarProps & { tabs: TabEntry[] }) {
  const paddingBottom = useTabBarInset();
  const { keyboardVisible } = useKeyboard();
  if (keyboardVisible) return null;

  function press(route: BottomTabBarProps['state']['routes'][number], isFocused: boolean) {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name, route.params);
  }
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom }]}>
      {state.routes.map((route, index) => {
        const tab = tabs.find(({ name }) => name === route.name);
        const isFocused = index === state.index;
        return (
          tab && (
            <BottomTabItem
              key={route.key}
              tab={tab}
              isFocused={isFocused}
              onPress={() => press(route, isFocused)}
            />
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: LightTheme.colors.white,
    boxShadow: '0 -1px 5px rgba(0, 0, 0, 0.12)',
  },
});
