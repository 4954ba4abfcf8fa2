import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Image, LightTheme } from '@/common-ui';
import { Panel } from './Panel';

/** Whom a payment goes to: a round picture, and what there is to say beside it. */
export const PicturePanel = ({
  children,
  ...picture
}: ComponentProps<typeof Image> & { children: ReactNode }) => (
  <Panel style={styles.row}>
    <Image {...picture} rounded style={styles.picture} />
    <View style={styles.texts}>{children}</View>
  </Panel>
);

const side = scaled(LightTheme.sizes[16]);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: side, height: side },
  texts: { flex: 1 },
});
