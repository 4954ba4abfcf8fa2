import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, spokenAs, withIconResizeHOC } from '@/common-ui';
import { translate } from './texts';

/** So many stars of five. */
export const Rating = ({ rating, testID }: { rating: number; testID: string }) => (
  <View
    {...spokenAs(translate('buyProduct.starsOf5', { stars: rating }))}
    style={styles.stars}
    testID={testID}
  >
    {[1, 2, 3, 4, 5].map((star) => (
      <View key={star} testID={`${testID}_${star <= rating ? 'star_outline_box' : 'star_box'}`}>
        {withIconResizeHOC(
          star <= rating ? icons.star : icons.starOutline,
          { s: 16 },
          false,
          `${testID}_star_outline`,
        )}
      </View>
    ))}
  </View>
);

export const starSide = scaled(16);

const { icons } = LightTheme.components;
const styles = StyleSheet.create({ stars: { flexDirection: 'row', height: starSide } });
