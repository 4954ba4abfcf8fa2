import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, LightTheme, SkeletonPlaceholder, Text, Touchable } from '@/common-ui';
import { FundingBar } from '../FundingBar';
import { fundingOf, type Project } from '../project';

type ProjectItemProps = { project: Project; onPress: (project: Project) => void };

export const ProjectItem = ({ project, onPress }: ProjectItemProps) => (
  <Touchable onPress={() => onPress(project)} style={styles.card} testID="all-cause-tab">
    <Image
      source={project.bannerUrl ? { uri: project.bannerUrl } : undefined}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <FundingBar project={project} />
      <Text variants="caption" numberOfLines={1}>
        {fundingOf(project)}
      </Text>
      <Text variants="bodyLargeBold" numberOfLines={2}>
        {project.name ?? ''}
      </Text>
    </View>
  </Touchable>
);

export const ProjectItemSkeleton = () => (
  <View style={styles.card}>
    <SkeletonPlaceholder>
      <SkeletonPlaceholder.Item height={pictureHeight} />
      <View style={styles.texts}>
        <SkeletonPlaceholder.Item height={18} />
        <SkeletonPlaceholder.Item height={18} />
        <SkeletonPlaceholder.Item height={18} width={182} />
      </View>
    </SkeletonPlaceholder>
  </View>
);

const { colors, radius, sizes, space } = LightTheme;
const pictureHeight = scaledSize.scale(227);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: scaled(sizes.horizontalPadding),
    borderWidth: 1,
    borderColor: colors.black12,
    borderRadius: scaled(radius.xl),
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: pictureHeight },
  texts: { gap: scaled(space[2]), padding: scaled(space[4]) },
});
