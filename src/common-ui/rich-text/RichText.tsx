import { StyleSheet, View, type TextStyle } from 'react-native';
import { openLink, scaled } from '@/core';
import { os } from '@/platform/os';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { paragraphsOf, type Words } from './paragraphs';

const linkTo = (address: string) => ({
  role: 'link' as const,
  onPress: () => void openLink(address),
});

/** The typeface has no italic, and an iPhone slants none by itself: the system's own stands in there. */
const italic = (isBold = false): TextStyle => ({
  fontStyle: 'italic',
  ...(os() === 'ios' && { fontFamily: 'system-ui', fontWeight: isBold ? '600' : '400' }),
});

const draw = ({ text, isBold, isItalic, address }: Words, index: number) => (
  <Text
    key={index}
    variants={isBold ? 'bodyLargeBold' : 'bodyLarge'}
    style={[isItalic && italic(isBold), !!address && styles.link]}
    {...(address && linkTo(address))}
  >
    {text}
  </Text>
);

/** A text from a server, drawn as one of the application's own: as high as it is, and without its looks. */
export const RichText = ({ text = '' }: { text?: string | null }) => (
  <View style={styles.text}>
    {paragraphsOf(text ?? '').map(({ words, isHeading, mark, depth }, index) => (
      <View key={index} style={[styles.line, { paddingLeft: indent * Math.max(0, depth - 1) }]}>
        {!!depth && (
          <Text variants="bodyLarge" style={styles.mark}>
            {mark}
          </Text>
        )}
        <Text
          variants="bodyLarge"
          role={isHeading ? 'heading' : undefined}
          style={styles.words}
          selectable
        >
          {words.map(draw)}
        </Text>
      </View>
    ))}
  </View>
);

const { colors, space } = LightTheme;
const indent = scaled(space[6]);

const styles = StyleSheet.create({
  text: { gap: scaled(space[3]) },
  line: { flexDirection: 'row' },
  mark: { width: indent },
  words: { flex: 1 },
  link: { color: colors.link, textDecorationLine: 'underline' },
});
