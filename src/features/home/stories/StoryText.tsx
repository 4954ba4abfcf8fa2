import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LightTheme, Text, TextMeter } from '@/common-ui';
import { translate } from '../texts';

const mostLines = 3;

/** Three lines of a text, and the rest of a longer one on request. */
export function StoryText({ children }: { children: string }) {
  const [isWhole, setWhole] = useState(false);
  const [isLong, setLong] = useState(false);
  return (
    <View>
      <Text variants="body" numberOfLines={isWhole ? undefined : mostLines}>
        {children}
      </Text>
      <TextMeter variants="body" lines={mostLines} onMeasure={setLong}>
        {children}
      </TextMeter>
      {isLong && (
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
  more: { alignSelf: 'flex-start', paddingVertical: 13, marginVertical: -5 },
});
