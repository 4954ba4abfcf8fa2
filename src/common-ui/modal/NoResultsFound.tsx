import { StyleSheet, View } from 'react-native';
import { scaled, translate } from '@/core';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Text } from '../text';
import { LightTheme } from '../theme';

type NoResultsFoundProps = {
  text?: string;
  color?: string;
  hasPicture?: boolean;
  testID?: string;
  /** Of the words alone. */
  textID?: string;
};

/** Stands in the place of a list that holds nothing. */
export const NoResultsFound = ({
  text = translate('noResultsFound'),
  color = colors.secondaryText,
  hasPicture = true,
  testID,
  textID,
}: NoResultsFoundProps) => (
  <View style={styles.area} testID={testID}>
    {hasPicture && withIconResizeHOC(components.icons.emptyData, { s: 120 })}
    <Text role="alert" variants="bodyLarge" color={color} textAlignCenter testID={textID}>
      {text}
    </Text>
  </View>
);

const { colors, components, space } = LightTheme;

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(space[4]),
    padding: scaled(space[8]),
  },
});
