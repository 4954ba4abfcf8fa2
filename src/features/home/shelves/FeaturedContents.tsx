import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppConfig, ArrayUtils, scaled } from '@/core';
import { LightTheme, SkeletonPlaceholder, Text, ToCome } from '@/common-ui';
import { ContentTile } from '@/domain/merchants/ContentTile';
import { shown } from '../homeSlice';
import type { SectionProps } from '../section';
import { translate } from '../texts';
import { openContent } from './openContent';

/** As many as tenants have as a rule: below them, nothing moves when they come. */
const usual = 9;

const Placeholder = () => (
  <SkeletonPlaceholder style={[styles.tile, styles.placeholder]}>
    <SkeletonPlaceholder.Item aspectRatio={1.5} />
    <Text variants="body"> </Text>
  </SkeletonPlaceholder>
);

/** The tenant's own content, three tiles in a row. */
export function FeaturedContents({ isLoading, retry }: SectionProps) {
  const groups = useSelector(shown('featuredContents'));
  const failed = groups ? undefined : retry;
  if (!groups?.length && (groups || !(isLoading || failed))) return null;
  return (
    <View style={styles.section}>
      <Text variants="h5" role="heading">
        {translate('home.featuredContents.title', { name: AppConfig.APP_NAME })}
      </Text>
      <ToCome retry={failed}>
        <View style={styles.grid}>
          {groups?.map((group, index) => (
            <ContentTile
              key={index}
              group={group}
              onPress={() => openContent(group)}
              aspectRatio={1.5}
              numberOfLines={2}
              style={styles.tile}
            />
          )) ?? ArrayUtils.fillIndex(usual).map((index) => <Placeholder key={index} />)}
        </View>
      </ToCome>
    </View>
  );
}

const { space } = LightTheme;
const half = scaled(space[1]);

const styles = StyleSheet.create({
  section: { gap: scaled(space[3]), padding: scaled(space[4]), paddingVertical: scaled(space[3]) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 2 * half, marginHorizontal: -half },
  placeholder: { gap: half },
  // A third each can be a hair wider than a phone's row.
  tile: { width: '33.3%', paddingHorizontal: half },
});
