import { StyleSheet, View } from 'react-native';
import { type LayoutEntry, scaled, type TabScreenProps } from '@/core';
import {
  ErrorBoundary,
  LightTheme,
  Loading,
  Text,
  ToCome,
  useStatusBar,
  VerticalList,
} from '@/common-ui';
import type { Post } from '@/domain/merchants/post';
import { HomeHeader } from './header/HomeHeader';
import { sections } from './sections';
import { StoryItem, StoryItemPlaceholder } from './stories/StoryItem';
import { useInSight } from './stories/useInSight';
import { useStories } from './stories/useStories';
import { translate } from './texts';
import { useHome, useProgress } from './useHome';

const noLayout: LayoutEntry[] = [];
const storiesKey = 'featured-stories';

/** A section; or, since there is no end to stories, one story. */
type Row = { key: string; layout: LayoutEntry; story?: Post };

type SectionRowProps = {
  layout: LayoutEntry;
  loading: Parameters<typeof useProgress>[0];
  isRefreshing: boolean;
};

function SectionRow({ layout, loading, isRefreshing }: SectionRowProps) {
  const progress = useProgress(loading, layout.key);
  const Section = sections.get(layout.key)?.Section;
  return Section && <Section layout={layout} {...progress} isRefreshing={isRefreshing} />;
}

/** The first tab. The server's layout says which sections it has, and in which order. */
export default function HomeScreen({ layoutConfig: layout = noLayout }: Partial<TabScreenProps>) {
  const { loading, isRefreshing, refresh } = useHome(layout);
  const drawn = layout.filter(({ isHidden }) => !isHidden);
  const { stories, ...more } = useStories(drawn.some(({ key }) => key === storiesKey));
  const { inSight, watch } = useInSight((row: Row) => row.story);
  const header = layout.find(({ key }) => key === 'header');
  useStatusBar(header?.isHomeSocial ? 'dark' : 'light');

  const rows = drawn.flatMap((layout): Row[] => {
    const { key } = layout;
    if (key !== storiesKey) return sections.has(key) ? [{ key, layout }] : [];
    const isEmpty = !stories.length && !more.isWaiting && !more.hasFailed;
    if (isEmpty) return [];
    return [{ key, layout }, ...stories.map((story) => ({ key: 'story', layout, story }))];
  });

  function renderRow({ key, layout, story }: Row) {
    if (story) return <StoryItem story={story} isVisible={inSight.has(story)} />;
    if (key !== storiesKey)
      return <SectionRow layout={layout} loading={loading} isRefreshing={isRefreshing} />;
    return (
      <>
        <Text variants="h5" role="heading" style={styles.title}>
          {translate('home.featuredStories.title')}
        </Text>
        {(more.isWaiting || more.hasFailed) && (
          <ToCome retry={more.hasFailed ? more.reload : undefined}>
            <StoryItemPlaceholder />
          </ToCome>
        )}
      </>
    );
  }
  return (
    <View style={styles.screen}>
      <ErrorBoundary shows={header}>
        <HomeHeader layout={header} />
      </ErrorBoundary>
      <VerticalList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        getItemType={({ key }) => key}
        renderItem={({ item }) => (
          <ErrorBoundary shows={item.story ?? isRefreshing}>{renderRow(item)}</ErrorBoundary>
        )}
        extraData={renderRow}
        ItemSeparatorComponent={undefined}
        refreshing={isRefreshing}
        onRefresh={() => {
          more.reload();
          void refresh();
        }}
        onEndReached={more.loadMore}
        ListFooterComponent={more.isGrowing ? <Loading size="small" /> : null}
        {...watch}
        testID="home_sections"
      />
    </View>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  title: { padding: scaled(space[4]) },
});
