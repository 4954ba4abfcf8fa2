import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ArrayUtils, scaled, scaledSize } from '@/core';
import { LightTheme } from '../theme';
import { AppVectorIcons } from '../vector-icons';

type StepProps = {
  numberNode?: number;
  /** The step that the member is at, counted from 0. */
  activePos?: number;
  completedPos?: number[];
  activeColor?: string;
  unActiveColor?: string;
  scrollEnabled?: boolean;
};

/** How far the member has come: a node for each step, and bars between them. */
export function Step({
  numberNode = 3,
  activePos = -1,
  completedPos = [],
  activeColor = colors.success,
  unActiveColor = colors.black12,
  scrollEnabled = false,
}: StepProps) {
  const colorOf = (isActive: boolean) => (isActive ? activeColor : unActiveColor);
  return (
    <ScrollView
      horizontal
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      style={styles.area}
      contentContainerStyle={[styles.nodes, !scrollEnabled && styles.centred]}
    >
      {ArrayUtils.fillIndex(numberNode).map((index) => {
        const isDone = completedPos.includes(index);
        return (
          <Fragment key={index}>
            {index > 0 && (
              <View style={[styles.bar, { backgroundColor: colorOf(index <= activePos) }]} />
            )}
            <View
              style={[
                styles.node,
                { borderColor: colorOf(isDone || index === activePos) },
                isDone && { backgroundColor: activeColor },
              ]}
            >
              {isDone && (
                <AppVectorIcons
                  type="MaterialCommunityIcons"
                  name="check-bold"
                  size={0.72 * side}
                  color={colors.white}
                />
              )}
            </View>
          </Fragment>
        );
      })}
    </ScrollView>
  );
}

const { borderWidths, colors, sizes, space } = LightTheme;
const side = scaledSize.verticalScale(sizes[6]);

const styles = StyleSheet.create({
  area: { width: '100%', minHeight: side, flexGrow: 0 },
  nodes: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
  centred: { flexGrow: 1, justifyContent: 'center' },
  node: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: borderWidths.small,
    borderRadius: side / 2,
  },
  bar: {
    flexShrink: 1,
    width: scaledSize.scale(106),
    height: scaledSize.verticalScale(3),
    borderRadius: 2,
  },
});
