import { StyleSheet } from 'react-native';
import { scaledSize, translate } from '@/core';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';

type TabItemProps = {
  /** The key of its label's text. */
  name?: string;
  index?: number;
  /** The active tab's. */
  tabIndex?: number;
  setTabIndex?: (index: number) => void;
  textColorActive?: string;
  textColorDeactive?: string;
  testID?: string;
};

/** One label of a row of tabs. */
export function TabItem({
  name,
  index = 0,
  tabIndex,
  setTabIndex,
  textColorActive,
  textColorDeactive,
  testID = 'tab',
}: TabItemProps) {
  const isActive = tabIndex === index;
  const color = isActive ? textColorActive || colors.primary : textColorDeactive;
  return (
    <Touchable
      role="tab"
      aria-selected={isActive}
      onPress={() => setTabIndex?.(index)}
      style={[
        styles.tab,
        isActive ? styles.active : styles.resting,
        { borderBottomColor: color || colors.grayscale12 },
      ]}
      {...makeTestAttributes(testID)}
    >
      <Text
        variants="bodyBold"
        color={color || colors.grayscale60}
        testID={concatTestID(testID, 'label')}
      >
        {translate.any(name)}
      </Text>
    </Touchable>
  );
}

const { colors } = LightTheme;
const line = (height: number) => scaledSize.verticalScale(height);

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scaledSize.scale(64),
    height: 56,
    paddingHorizontal: scaledSize.scale(12),
  },
  active: { borderBottomWidth: line(3) },
  // The label stands as high as above the thicker line.
  resting: { borderBottomWidth: line(1), paddingBottom: line(2) },
});
