import { StyleSheet, View } from 'react-native';
import { scaledSize } from '@/core';
import { LightTheme, spokenAs } from '@/common-ui';
import { type Project, shareOf } from './project';
import { translate } from './texts';

type FundingBarProps = { project: Pick<Project, 'currentFundingAmount' | 'fundingGoal'> };

/** How much of its goal a project has. */
export function FundingBar({ project }: FundingBarProps) {
  const share = shareOf(project);
  // A small sum stays in sight.
  const width = share > 0 && share < 2 ? scaledSize.scale(8) : (`${share}%` as const);
  return (
    <View
      {...spokenAs(translate('quorra.funded', { percent: Math.floor(share) }))}
      style={styles.bar}
    >
      <View style={[styles.fill, { width }]} />
    </View>
  );
}

const { colors, radius } = LightTheme;

const styles = StyleSheet.create({
  bar: {
    height: scaledSize.verticalScale(8),
    borderRadius: radius.full,
    backgroundColor: colors.grayscale12,
    overflow: 'hidden',
  },
  fill: { height: '100%', borderRadius: radius.full, backgroundColor: colors.primary },
});
