import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  DrawerSheet,
  Image,
  LightTheme,
  Row,
  type SheetHandle,
  SkeletonPlaceholder,
  useInsets,
  useSheetScroll,
  VerticalList,
  type VerticalListProps,
} from '@/common-ui';

type Location = {
  merchantName?: string | null;
  merchantLogo?: string | null;
  merchantLocation?: string | null;
};
type LocationListProps = Required<Pick<VerticalListProps<Location>, 'list' | 'skeletonCount'>>;

const LocationList = (props: LocationListProps) => (
  <VerticalList
    {...props}
    renderItem={({ item: { merchantName, merchantLogo, merchantLocation } }) => (
      <Row
        leading={<Image rounded source={{ uri: merchantLogo ?? undefined }} style={styles.logo} />}
        title={merchantName ?? ''}
        titleVariant="bodyLargeBold"
        subTitle={merchantLocation ?? ''}
        style={styles.row}
      />
    )}
    renderSkeleton={() => (
      <SkeletonPlaceholder style={styles.row}>
        <SkeletonPlaceholder.Item style={styles.logo} />
        <SkeletonPlaceholder.Item flex={1} gap={8}>
          <SkeletonPlaceholder.Item width={120} height={20} />
          <SkeletonPlaceholder.Item height={20} />
        </SkeletonPlaceholder.Item>
      </SkeletonPlaceholder>
    )}
    onScroll={useSheetScroll()}
  />
);

type RedeemableLocationsDrawerProps = {
  visible: boolean;
  onDismiss: () => void;
  title: string;
  /** How many there are, loaded or not. */
  count: number;
  list: LocationListProps['list'];
};

/** The places that take a gift card. */
export function RedeemableLocationsDrawer({
  count,
  list,
  ...drawer
}: RedeemableLocationsDrawerProps) {
  const sheet = useRef<SheetHandle>(null);
  const { top, bottom } = useInsets();
  const needed = scaledSize.verticalScale(56) + count * (rowHeight + gap) + bottom + 12;
  return (
    <DrawerSheet
      {...drawer}
      sheet={sheet}
      scrolls={false}
      height={needed > scaledSize.deviceHeight - top ? 'full' : needed}
      testID="redeemable_locations"
    >
      <LocationList list={list} skeletonCount={Math.min(count, mostSkeletons)} />
    </DrawerSheet>
  );
}

const { colors, radius, sizes, space } = LightTheme;
const side = scaled(sizes[10]);
const rowHeight = scaledSize.verticalScale(72);
const gap = scaled(space[2]);
/** Several screens full: a card that is taken in thousands of places still opens at once. */
const mostSkeletons = 60;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    height: rowHeight,
    marginHorizontal: scaled(space[4]),
    borderBottomWidth: 0.5,
    borderBottomColor: colors.grayscale12,
  },
  logo: { width: side, height: side, borderRadius: radius.full },
});
