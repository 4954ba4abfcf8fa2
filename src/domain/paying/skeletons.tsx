import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, Panel, PanelLine, SkeletonPlaceholder } from '@/common-ui';

const { Item } = SkeletonPlaceholder;
const bar = scaledSize.verticalScale(20);
const square = scaledSize.verticalScale(64);
const wide = scaledSize.scale(120);
const narrow = scaledSize.scale(64);

const bars = (...widths: (number | '100%')[]) => (
  <SkeletonPlaceholder style={styles.column}>
    {widths.map((width, index) => (
      <Item key={index} width={width} height={bar} />
    ))}
  </SkeletonPlaceholder>
);

/** In place of a payment's figures. */
export const PayBillSummarySkeleton = ({ testID }: { testID?: string }) => (
  <Panel testID={testID}>
    {bars(scaledSize.scale(100), '100%', '100%')}
    <PanelLine />
    {bars('100%')}
  </Panel>
);

/** In place of a whole confirmation, while what it is about is being loaded. */
export const TicketConfirmationSkeleton = memo(function TicketConfirmationSkeleton() {
  return (
    <View style={styles.column}>
      <Panel style={styles.row}>
        <SkeletonPlaceholder>
          <Item width={square} height={square} borderRadius={LightTheme.radius.lg} />
        </SkeletonPlaceholder>
        {bars(scaledSize.scale(240), wide)}
      </Panel>
      <Panel>
        <SkeletonPlaceholder style={styles.ends}>
          <Item width={wide} height={bar} />
          <Item width={narrow} height={bar} />
        </SkeletonPlaceholder>
        <SkeletonPlaceholder>
          <Item width="100%" height={square} />
        </SkeletonPlaceholder>
      </Panel>
      <Panel>
        {bars(wide, '100%', '100%', '100%')}
        <PanelLine />
        {bars('100%')}
      </Panel>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { gap: scaled(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(16) },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
