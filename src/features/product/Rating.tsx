import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, spokenAs, Touchable, withIconResizeHOC } from '@/common-ui';
import { translate } from './texts';

export const RatingStar = { ONE: 1, TWO: 2, THREE: 3, FOUR: 4, FIVE: 5 } as const;

type RatingProps = {
  rating: number;
  onPress?: () => void;
  /** Unless this is false, the stars are only looked at. */
  disabled?: boolean;
  testID: string;
};

/** So many stars of five. */
export function Rating({ rating, onPress, disabled = true, testID }: RatingProps) {
  const words = translate('buyProduct.starsOf5', { stars: rating });
  const stars = Object.values(RatingStar).map((star) => (
    <View key={star} testID={`${testID}_${star <= rating ? 'star_outline_box' : 'star_box'}`}>
      {withIconResizeHOC(
        star <= rating ? icons.star : icons.starOutline,
        { s: 16 },
        false,
        `${testID}_star_outline`,
      )}
    </View>
  ));
  return disabled ? (
    <View {...spokenAs(words)} style={styles.stars} testID={testID}>
      {stars}
    </View>
  ) : (
    <Touchable aria-label={words} onPress={onPress} reach={14} style={styles.stars} testID={testID}>
      {stars}
    </Touchable>
  );
}

export const starSide = scaled(16);

const { icons } = LightTheme.components;
const styles = StyleSheet.create({ stars: { flexDirection: 'row', height: starSide } });
