import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Chevron, LightTheme, Row, type SheetHandle, WebViewDrawer } from '@/common-ui';

type NavRowProps = {
  title: string;
  trailing?: ReactNode;
  /** Left out where what it leads to isn't known yet. */
  onPress?: () => void;
  testID: string;
};

/** Leads to something more, under a line that parts it from what stands above. */
export const NavRow = ({ title, trailing = <Chevron />, onPress, testID }: NavRowProps) => (
  <Row
    title={title}
    titleVariant="bodyLargeBold"
    trailing={trailing}
    onPress={onPress}
    style={styles.row}
    testID={testID}
  />
);

/** One without a text is left out, unless it is there always. */
type TextRowsProps = {
  items: [title: string, text: string | null | undefined, isThere?: 'always'][];
};

/** What there is to read about a gift card: a touch on a title opens its text. */
export function TextRows({ items }: TextRowsProps) {
  const sheet = useRef<SheetHandle>(null);
  const [[title, text], setOpen] = useState<TextRowsProps['items'][number]>(['', '']);
  return (
    <View>
      {items
        .filter(([, written, isThere]) => written || isThere)
        .map((row, index) => (
          <NavRow
            key={row[0]}
            title={row[0]}
            onPress={() => {
              setOpen(row);
              sheet.current?.open();
            }}
            testID={`nav-row-${index}`}
          />
        ))}
      <WebViewDrawer ref={sheet} title={title} htmlString={text} scaleByContentHeight />
    </View>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    // The same whatever stands at the end.
    minHeight: scaled(space[14]),
    borderTopWidth: 0.5,
    borderTopColor: colors.grayscale12,
  },
});
