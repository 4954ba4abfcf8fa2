import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, useRouteParams } from '@/core';
import {
  Image,
  LightTheme,
  ListScreen,
  SkeletonPlaceholder,
  Touchable,
  useItemsList,
  VerticalList,
} from '@/common-ui';
import { translate } from '../texts';
import { getImagesContent } from './contentCases';

/** The pictures of a merchant, two in a row. A touch on one shows it alone. */
export default function ImagesContentScreen() {
  const { fkUser, groupID, linqoType } = useRouteParams<'imagesContentScreen'>();
  const list = useItemsList({
    ask: getImagesContent,
    filters: {
      fkUser: fkUser ?? 0,
      groupID,
      linqoType: linqoType ?? 0,
      pageSize: 20,
    },
  });
  return (
    <ListScreen title={translate('home.featuredContents.images')}>
      <VerticalList
        list={list}
        numColumns={2}
        renderItem={({ item: { imageUrl }, index }) => (
          <Touchable
            aria-label={`${translate('show')}: ${index + 1}`}
            onPress={() =>
              imageUrl &&
              NavigationService.navigateWithoutAuthentication('imageViewFullScreen', {
                source: { uri: imageUrl },
              })
            }
            style={styles.cell}
          >
            <Image
              source={{ uri: imageUrl ?? undefined }}
              ratio="oneToOne"
              style={styles.picture}
            />
          </Touchable>
        )}
        renderSkeleton={() => (
          <View style={styles.cell}>
            <SkeletonPlaceholder>
              <SkeletonPlaceholder.Item style={[styles.picture, styles.square]} />
            </SkeletonPlaceholder>
          </View>
        )}
        extensionProps={{ emptyString: translate('noResultsFound') }}
        contentContainerStyle={styles.content}
      />
    </ListScreen>
  );
}

const { radius, space } = LightTheme;

const styles = StyleSheet.create({
  content: { padding: scaled(space[2]) },
  cell: { padding: scaled(space[2]) },
  picture: { borderRadius: scaled(radius.lg) },
  square: { aspectRatio: 1 },
});
