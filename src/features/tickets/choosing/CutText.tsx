import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { LightTheme, Text, TextMeter, Touchable } from '@/common-ui';
import { translate } from '../texts';

type CutTextProps = { text: string; onMore: () => void; testID: string };

const mostLines = 2;

/** Two lines of a text. One that goes on is pressed to be read. */
export function CutText({ text, onMore, testID }: CutTextProps) {
  const [isCut, setCut] = useState(false);
  return (
    <View>
      <Touchable disabled={!isCut} onPress={onMore} reach={6} style={styles.cut} testID={testID}>
        <Text variants="body">{text}</Text>
        {isCut && (
          <View style={styles.more}>
            <LinearGradient
              colors={[colors.white0, colors.white]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.fade}
            />
            <Text variants="body">
              {'... '}
              <Text variants="body" color={colors.primary}>
                {translate('tickets.viewMore')}
              </Text>
            </Text>
          </View>
        )}
      </Touchable>
      <TextMeter variants="body" lines={mostLines} onMeasure={setCut}>
        {text}
      </TextMeter>
    </View>
  );
}

const { colors, styles: named } = LightTheme;
const { lineHeight } = named.body2;

const styles = StyleSheet.create({
  cut: { maxHeight: mostLines * lineHeight, overflow: 'hidden' },
  more: {
    position: 'absolute',
    right: 0,
    top: (mostLines - 1) * lineHeight,
    backgroundColor: colors.white,
  },
  // Lies over the letter that it would else cut through.
  fade: { position: 'absolute', left: -24, width: 24, height: lineHeight },
});
