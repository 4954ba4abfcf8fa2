import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService, scaled, scaledSize, useRouteParams } from '@/core';
import {
  Button,
  Failed,
  FloatingHeader,
  Footer,
  LightTheme,
  RefreshControl,
  SkeletonPlaceholder,
  useItemDetail,
  useStatusBar,
} from '@/common-ui';
import { getProjectDetail } from '../givingCases';
import { translate } from '../texts';
import { AboutProject } from './AboutProject';

const testID = 'project_details';
const pictureHeight = scaledSize.verticalScale(264);

const Skeleton = () => (
  <View testID="ProjectDetailsSkeleton">
    <SkeletonPlaceholder>
      <SkeletonPlaceholder.Item height={pictureHeight} />
      <View style={styles.bars}>
        {[undefined, undefined, 190, 160, undefined, undefined, 198].map((width, index) => (
          <SkeletonPlaceholder.Item key={index} height={18} width={width} />
        ))}
      </View>
    </SkeletonPlaceholder>
  </View>
);

/** One project, and the way to give to it. */
export default function ProjectScreen() {
  const { id } = useRouteParams<'projectDetailsScreen'>();
  const detail = useItemDetail({
    threadId: `quorra/${id}`,
    ask: () => getProjectDetail({ id: String(id ?? '') }),
    renewOn: ['getCauseList'],
  });
  const { item: project, isWaiting, manualRefreshing, getItem } = detail;
  const [offset] = useState(() => new Animated.Value(0));
  const [isOnPicture, setOnPicture] = useState(true);
  useStatusBar(project && isOnPicture ? 'light' : 'dark');
  function body() {
    if (project) return <AboutProject project={project} />;
    return isWaiting ? <Skeleton /> : <Failed retry={() => getItem()} />;
  }
  return (
    <View style={styles.page}>
      <FloatingHeader
        offset={offset}
        wholeAt={pictureHeight}
        goneAt={scaledSize.verticalScale(103)}
        testID={`${testID}_back`}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl refreshing={manualRefreshing} onRefresh={() => getItem()} />
        }
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          offset.setValue(y);
          setOnPicture(y < pictureHeight / 2);
        }}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        testID={testID}
      >
        {body()}
      </ScrollView>
      <Footer paddingTop="3" paddingBottom="3">
        <Button
          text={translate('quorra.projectDetails.fund')}
          disabled={!project}
          onPress={() =>
            project &&
            NavigationService.navigateWithoutAuthentication('fundImmediatelyScreen', { project })
          }
          testID={`${testID}_fund`}
        />
      </Footer>
    </View>
  );
}

const { colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  bars: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
});
