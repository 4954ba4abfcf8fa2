import { StyleSheet, View } from 'react-native';
import { NavigationService, openLink, scaled, useRouteParams } from '@/core';
import {
  LightTheme,
  ListScreen,
  SkeletonPlaceholder,
  useItemsList,
  VerticalList,
  VideoStill,
} from '@/common-ui';
import { translate } from '../texts';
import { getVideosContentDetail } from './contentCases';
import { isYouTubeUrl } from './videoLinks';

function play(fileMp4: string | null) {
  if (!fileMp4) return;
  if (isYouTubeUrl(fileMp4)) void openLink(fileMp4);
  else NavigationService.navigateWithoutAuthentication('fullScreenVideo', { fileMp4 });
}

/** The videos of a merchant. */
export default function VideoListScreen() {
  const { fkUser, groupID, linqoType, ...group } = useRouteParams<'videoListScreen'>();
  const list = useItemsList({
    ask: getVideosContentDetail,
    filters: {
      fkUser: fkUser ?? 0,
      groupID,
      linqoType: linqoType ?? 0,
      linqogroup: group.linqogroup,
      activePlim: group.activePlim,
    },
    renewOn: ['return'],
    tell: () => undefined,
  });
  return (
    <ListScreen title={translate('home.featuredContents.videos.title')}>
      <VerticalList
        list={list}
        renderItem={({ item: { fileMp4, thumbnail, title } }) => (
          <VideoStill
            thumbnail={thumbnail}
            ratio="sixteenToNine"
            label={title}
            onPress={() => play(fileMp4)}
            style={styles.cell}
          />
        )}
        renderSkeleton={() => (
          <View style={styles.cell}>
            <SkeletonPlaceholder angle="leftTopToBottomRight">
              <SkeletonPlaceholder.Item style={styles.picture} />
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
const gap = scaled(space[4]);

const styles = StyleSheet.create({
  content: { paddingTop: scaled(space[2]) },
  cell: { marginHorizontal: gap, marginTop: scaled(space[2]) },
  picture: { borderRadius: scaled(radius.lg), aspectRatio: 16 / 9 },
});
