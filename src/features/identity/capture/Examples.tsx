import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, Text, withIconResizeHOC } from '@/common-ui';
import type { IconPicture } from '@/icons';
import { translate, type TextKey } from '../texts';

type Example = { icon: IconPicture; text: TextKey; isGood?: boolean };

/** Pictures as they should be, or should not. */
export const Examples = ({ examples, height }: { examples: Example[]; height: number }) => (
  <View style={styles.examples}>
    {examples.map(({ icon, text, isGood }) => (
      <View key={text} style={styles.example}>
        {withIconResizeHOC(icon, { w: scale(121.33), h: scale(height) }, true)}
        <View style={styles.badge}>
          {withIconResizeHOC(isGood ? icons.doneFilled : icons.closeFilled, { s: 24 })}
        </View>
        <Text variants="caption" textAlignCenter>
          {translate(text)}
        </Text>
      </View>
    ))}
  </View>
);

const scale = (length: number) => scaledSize.scale(length);
const { components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  examples: { flexDirection: 'row', gap: scaled(space[4]) },
  example: { flex: 1, alignItems: 'center' },
  // Over the lower edge of the picture.
  badge: { marginTop: scaled(-12), marginBottom: scaled(space[1]) },
});
