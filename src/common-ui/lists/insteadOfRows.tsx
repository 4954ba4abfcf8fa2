import { Fragment, type ComponentType, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { scaled, translate } from '@/core';
import { Button } from '../button';
import { Text } from '../text';
import { LightTheme } from '../theme';

type SkeletonsProps = {
  count: number;
  columns?: number;
  /** What parts the rows. */
  Separator?: ComponentType | null;
  render: (index: number) => ReactElement;
  testID?: string;
};

/** Stand where the rows will, in as many columns. */
export const Skeletons = ({ count, columns = 1, Separator, render, testID }: SkeletonsProps) => {
  const width: DimensionValue = `${100 / columns}%`;
  return (
    <View style={styles.skeletons} aria-busy testID={testID}>
      {Array.from({ length: count }, (_, index) => (
        <Fragment key={index}>
          {Separator && index > 0 && index % columns === 0 && (
            <View style={styles.separator}>
              <Separator />
            </View>
          )}
          <View style={{ width }}>{render(index)}</View>
        </Fragment>
      ))}
    </View>
  );
};

type Retry = { retry: () => void };

export const TryAgain = ({ retry }: Retry) => (
  <Button
    type="linked"
    size="small"
    text={translate('btnTryAgain')}
    onPress={() => retry()}
    containerStyle={styles.button}
  />
);

/** Placeholders. Where nothing has come, "Try Again" has their place, so that nothing moves around it. */
export const ToCome = ({ retry, children }: Partial<Retry> & { children: ReactNode }) => (
  <View>
    <View style={retry && styles.unseen} aria-hidden={!!retry} pointerEvents={retry && 'none'}>
      {children}
    </View>
    {retry && (
      <View style={styles.inPlace}>
        <TryAgain retry={retry} />
      </View>
    )}
  </View>
);

/** Nothing has come, and nobody knows whether there is something. */
export const Failed = ({ retry }: Retry) => (
  <View style={styles.failed}>
    <Text variants="bodyLarge" color={colors.secondaryText} textAlignCenter>
      {translate('errorPageLoadIssue')}
    </Text>
    <TryAgain retry={retry} />
  </View>
);

const { colors, space } = LightTheme;
/** Between two rows. */
export const rowGap = scaled(space[2]);

const styles = StyleSheet.create({
  skeletons: { flexDirection: 'row', flexWrap: 'wrap' },
  separator: { width: '100%' },
  failed: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(space[2]),
    padding: scaled(space[8]),
  },
  unseen: { opacity: 0 },
  inPlace: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  button: { alignSelf: 'center' },
});
