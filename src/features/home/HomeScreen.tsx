import { StyleSheet, View } from 'react-native';
import type { LayoutEntry, TabScreenProps } from '@/core';
import { LightTheme, useStatusBar, VerticalList } from '@/common-ui';
import { HomeHeader } from './header/HomeHeader';
import { sections } from './sections';
import { useHome } from './useHome';

const noLayout: LayoutEntry[] = [];

/** The first tab. The server's layout says which sections it has, and in which order. */
export default function HomeScreen({ layoutConfig: layout = noLayout }: Partial<TabScreenProps>) {
  const { ended, isRefreshing, refresh } = useHome(layout);
  const header = layout.find(({ key }) => key === 'header');
  useStatusBar(header?.isHomeSocial ? 'dark' : 'light');

  return (
    <View style={styles.screen}>
      <HomeHeader layout={header} />
      <VerticalList
        data={layout.filter(({ key, isHidden }) => !isHidden && sections.has(key))}
        keyExtractor={(_, index) => String(index)}
        getItemType={({ key }) => key}
        renderItem={({ item: { key } }) => {
          const Section = sections.get(key)?.Section;
          return Section ? <Section isLoading={!ended.has(key)} /> : null;
        }}
        extraData={ended}
        ItemSeparatorComponent={undefined}
        refreshing={isRefreshing}
        onRefresh={() => void refresh()}
        testID="home_sections"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: LightTheme.colors.background },
});
