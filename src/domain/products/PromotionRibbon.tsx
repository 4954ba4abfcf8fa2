import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { concatTestID, LightTheme, makeTestAttributes, Text, withIconResizeHOC } from '@/common-ui';

type PromotionRibbonProps = { content?: string; testID?: string };

/** The ribbon around the top left corner of whatever it lies on. */
export const PromotionRibbon = memo(function PromotionRibbon({
  content,
  testID = '',
}: PromotionRibbonProps) {
  if (!content) return null;
  return (
    <View style={styles.ribbon} {...makeTestAttributes(testID)}>
      <View style={styles.band} {...makeTestAttributes(concatTestID(testID, 'background'))}>
        <Text variants="caption" color={colors.white} testID={concatTestID(testID, 'text')}>
          {content}
        </Text>
      </View>
      <View style={styles.tail}>
        {withIconResizeHOC(
          components.icons.badgetPartIcon,
          { s: 7 },
          false,
          concatTestID(testID, 'icon'),
        )}
      </View>
    </View>
  );
});

const { colors, components, space } = LightTheme;
const corner = scaled(space[1]);

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', top: corner, left: -corner - 1 },
  band: {
    justifyContent: 'center',
    height: scaled(20),
    paddingHorizontal: scaled(space[1.5]),
    borderTopRightRadius: corner,
    borderBottomRightRadius: corner,
    borderTopLeftRadius: 1,
    backgroundColor: colors.warning,
  },
  tail: { width: corner, height: corner, overflow: 'visible' },
});
