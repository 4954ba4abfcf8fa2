import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { LightTheme, Text } from '@/common-ui';
import { translate } from '../texts';

const mostLines = 3;

/** Three lines of a text, and the rest of a longer one on request. */
export function StoryText({ children }: { children: string }) {
  const [isWhole, setWhole] = useState(false);
  const [heights, setHeights] = useState({ cut: 0, whole: 0 });
  const keep =
    (part: 'cut' | 'whole') =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      setHeights((before) => ({ ...before, [part]: nativeEvent.layout.height }));

  return (
    <View>
      <Text
        variants="body"
        numberOfLines={isWhole ? undefined : mostLines}
        onLayout={isWhole ? undefined : keep('cut')}
      >
        {children}
      </Text>
      {/* Unseen, it tells how long the whole text is. */}
      <Text variants="body" onLayout={keep('whole')} style={styles.measure} aria-hidden>
        {children}
      </Text>
      {heights.whole > heights.cut + 1 && (
        <Text
          variants="bodyBold"
          color={colors.black60}
          onPress={() => setWhole(!isWhole)}
          style={styles.more}
        >
          {translate(isWhole ? 'home.featuredStories.less' : 'home.featuredStories.more')}
        </Text>
      )}
    </View>
  );
}

const { colors } = LightTheme;

const styles = StyleSheet.create({
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  more: { alignSelf: 'flex-start', paddingVertical: 13, marginVertical: -5 },
});
