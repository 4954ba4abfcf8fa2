import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppConfig, scaled } from '@/core';
import { LightTheme, Text } from '@/common-ui';
import { ContentTile } from '@/domain/merchants/ContentTile';
import { shown } from '../homeSlice';
import { translate } from '../texts';
import { openContent } from './openContent';

/** The tenant's own content, three tiles in a row. */
export function FeaturedContents() {
  const groups = useSelector(shown('featuredContents'));
  if (!groups?.length) return null;
  return (
    <View style={styles.section}>
      <Text variants="h5" role="heading">
        {translate('home.featuredContents.title', { name: AppConfig.APP_NAME })}
      </Text>
      <View style={styles.grid}>
        {groups.map((group, index) => (
          <ContentTile
            key={index}
            group={group}
            onPress={() => openContent(group)}
            aspectRatio={1.5}
            numberOfLines={2}
            style={styles.tile}
          />
        ))}
      </View>
    </View>
  );
}

const { space } = LightTheme;
const half = scaled(space[1]);

const styles = StyleSheet.create({
  section: { gap: scaled(space[3]), padding: scaled(space[4]), paddingVertical: scaled(space[3]) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 2 * half, marginHorizontal: -half },
  tile: { width: `${100 / 3}%`, paddingHorizontal: half },
});
