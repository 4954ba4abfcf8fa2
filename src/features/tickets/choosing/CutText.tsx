import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { LightTheme, Text, Touchable } from '@/common-ui';
import { translate } from '../texts';

type CutTextProps = { text: string; onMore: () => void; testID: string };

const mostLines = 2;

/** Two lines of a text. One that goes on is pressed to be read. */
export function CutText({ text, onMore, testID }: CutTextProps) {
  const [isCut, setCut] = useState(false);
  // Browsers don't tell how many lines a text has.
  const countLines = ({ nativeEvent }: LayoutChangeEvent) =>
    setCut(nativeEvent.layout.height > (mostLines + 0.5) * lineHeight);
  return (
    <Touchable disabled={!isCut} onPress={onMore} reach={6} style={styles.cut} testID={testID}>
      <Text variants="body" onLayout={countLines} style={styles.text}>
        {text}
      </Text>
      {isCut && (
        <View style={styles.more}>
          <LinearGradient
            colors={[colors.white0, colors.white]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.fade}
          />
          <Text variants="body" style={styles.text}>
            {'... '}
            <Text variants="body" color={colors.primary} style={styles.text}>
              {translate('tickets.viewMore')}
            </Text>
          </Text>
        </View>
      )}
    </Touchable>
  );
}

const { colors, styles: named } = LightTheme;
const { lineHeight } = named.body2;

const styles = StyleSheet.create({
  text: { lineHeight },
  cut: { maxHeight: mostLines * lineHeight, overflow: 'hidden' },
  more: {
    position: 'absolute',
    right: 0,
    top: (mostLines - 1) * lineHeight,
    backgroundColor: colors.white,
  },
  // Lies over the letter that it would else cut through.
  fade: { position: 'absolute', right: '100%', width: 24, height: lineHeight },
});
