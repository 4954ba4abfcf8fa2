import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Image } from '../image';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Panel } from '.';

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

type PayeePanelProps = {
  logo?: string | null;
  name?: string | null;
  lines: string[];
  testID?: string;
};

/** The same for a company, with what is paid there. */
export const PayeePanel = ({ logo, name, lines, testID }: PayeePanelProps) => (
  <PicturePanel source={logo ? { uri: logo } : undefined} testID={testID}>
    <Text variants="bodyLargeBold">{name}</Text>
    {lines.map((line, index) => (
      <Text key={index} variants="body" color={LightTheme.colors.secondaryText}>
        {line}
      </Text>
    ))}
  </PicturePanel>
);

const side = scaled(LightTheme.sizes[16]);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: side, height: side },
  texts: { flex: 1 },
});
