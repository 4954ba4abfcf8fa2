import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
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

const Skeleton = () => (
  <View testID="ProjectDetailsSkeleton">
    <SkeletonPlaceholder>
      <SkeletonPlaceholder.Item height={scaledSize.verticalScale(264)} />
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
  useStatusBar(project ? 'light' : 'dark');
  function body() {
    if (project) return <AboutProject project={project} />;
    return isWaiting ? <Skeleton /> : <Failed retry={() => getItem()} />;
  }
  return (
    <View style={styles.page}>
      <FloatingHeader
        offset={offset}
        wholeAt={scaledSize.verticalScale(264)}
        goneAt={scaledSize.verticalScale(103)}
        testID={`${testID}_back`}
      />
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl refreshing={manualRefreshing} onRefresh={() => getItem()} />
        }
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: false,
        })}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        testID={testID}
      >
        {body()}
      </Animated.ScrollView>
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
