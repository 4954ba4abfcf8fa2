import { StyleSheet, View } from 'react-native';
import { NavigationService, openLink, scaled, useRouteParams } from '@/core';
import {
  Image,
  LightTheme,
  SkeletonPlaceholder,
  Touchable,
  useFetchingList,
  VerticalList,
  withIconResizeHOC,
} from '@/common-ui';
import { ListScreen } from '../lists/ListScreen';
import { translate } from '../texts';
import { getVideosContentDetail } from './contentCases';
import { isYouTubeUrl } from './videoLinks';

function play(address: string | null) {
  if (!address) return;
  if (isYouTubeUrl(address)) void openLink(address);
  else
    NavigationService.navigateWithoutAuthentication('showVideoFullScreen', {
      source: { uri: address },
    });
}

/** The videos of a merchant. */
export default function VideoListScreen() {
  const { fkUser, groupID, linqoType, ...group } = useRouteParams<'videoListScreen'>();
  const list = useFetchingList({
    ask: getVideosContentDetail,
    filters: {
      fkUser: fkUser ?? 0,
      groupID: groupID ?? 0,
      linqoType: linqoType ?? 0,
      linqogroup: group.linqogroup,
      activePlim: group.activePlim,
    },
    tell: () => undefined,
  });
  return (
    <ListScreen title={translate('home.featuredContents.videos.title')}>
      <VerticalList
        list={list}
        renderItem={({ item: { fileMp4, thumbnail, title } }) => (
          <Touchable
            aria-label={title || translate('show')}
            onPress={() => play(fileMp4)}
            style={styles.cell}
          >
            <Image
              source={{ uri: thumbnail ?? undefined }}
              ratio="sixteenToNine"
              style={styles.picture}
            />
            <View style={styles.shade}>{withIconResizeHOC(icons.playArrow, { s: 80 })}</View>
          </Touchable>
        )}
        renderSkeleton={() => (
          <View style={styles.cell}>
            <SkeletonPlaceholder angle="leftTopToBottomRight">
              <SkeletonPlaceholder.Item style={[styles.picture, styles.wide]} />
            </SkeletonPlaceholder>
          </View>
        )}
        extensionProps={{ emptyString: translate('noResultsFound') }}
      />
    </ListScreen>
  );
}

const { colors, components, radius, space } = LightTheme;
const { icons } = components;
const gap = scaled(space[4]);

const styles = StyleSheet.create({
  cell: { marginHorizontal: gap, marginTop: scaled(space[2]) },
  picture: { borderRadius: scaled(radius.lg) },
  wide: { aspectRatio: 16 / 9 },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.palette.black + '33',
  },
});
