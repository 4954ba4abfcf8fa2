import { Box } from '../box';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import { Loading as PlainLoading, SkeletonPlaceholder } from '.';

export default { title: 'Kit/Loading' };

const Loading = playable(PlainLoading, {
  controls: { size: ['large', 'small'], color: '', scale: '100%' },
});

export const Spinner = () => (
  <Box row center gap={32}>
    <Loading size="small" />
    <Loading />
    <Loading color={LightTheme.colors.primary} scale="150%" />
  </Box>
);

export const Skeleton = () => (
  <SkeletonPlaceholder>
    {[1, 2, 3].map((row) => (
      <SkeletonPlaceholder.Item key={row} flexDirection="row" alignItems="center" marginBottom={24}>
        <SkeletonPlaceholder.Item width={48} height={48} borderRadius={24} marginRight={16} />
        <SkeletonPlaceholder.Item flex={1}>
          <SkeletonPlaceholder.Item width="70%" height={16} marginBottom={8} />
          <SkeletonPlaceholder.Item width="40%" height={12} />
        </SkeletonPlaceholder.Item>
      </SkeletonPlaceholder.Item>
    ))}
  </SkeletonPlaceholder>
);
