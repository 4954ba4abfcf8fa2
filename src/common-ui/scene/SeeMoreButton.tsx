import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { scaledSize } from '@/core';
import { makeTestAttributes } from '../helpers/testAttributes';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { translate } from './texts';

type SeeMoreButtonProps = { onPress?: () => void; testID?: string };

/** Lies over the end of a text that is cut short, and fades it out. */
export const SeeMoreButton = ({ onPress, testID = 'see_more' }: SeeMoreButtonProps) => (
  <View>
    <LinearGradient
      pointerEvents="none"
      colors={[colors.white0, colors.white]}
      style={styles.fade}
    />
    <Touchable onPress={onPress} style={styles.button} {...makeTestAttributes(testID)}>
      <Text variants="bodyBold" color={colors.primary} testID={`${testID}_text`}>
        {translate('scene.seeMore')}
      </Text>
    </Touchable>
  </View>
);

const { colors } = LightTheme;

const styles = StyleSheet.create({
  fade: { height: scaledSize.verticalScale(40) },
  button: {
    height: scaledSize.verticalScale(47),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
