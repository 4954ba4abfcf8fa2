import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  analyticsMixPanelKeyEvent,
  ArrayUtils,
  modalName,
  scaled,
  scaledSize,
  trackEvent,
} from '@/core';
import {
  busy,
  Drawer,
  Image,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  ToCome,
  Touchable,
} from '@/common-ui';
import { shown } from '../homeSlice';
import type { SectionProps } from '../section';
import { translate } from '../texts';
import { openService } from './openService';

const inRow = 5;
const { images, radius, space } = LightTheme;

type TileProps = {
  name?: string | null;
  picture: Parameters<typeof Image>[0]['source'];
  testID: string;
  onPress?: () => void;
};

const Tile = ({ name, picture, testID, onPress }: TileProps) => (
  <Touchable onPress={onPress} style={styles.tile} testID={`${testID}_button`}>
    <Image
      source={picture}
      resizeMode="contain"
      isFramed={false}
      style={styles.picture}
      testID={testID}
    />
    <Text variants="caption" textAlignCenter numberOfLines={2} testID={`${testID}_title`}>
      {name}
    </Text>
  </Touchable>
);

const title = (
  <Text variants="h5" role="heading">
    {translate('home.services')}
  </Text>
);

const Skeleton = ({ retry }: Pick<SectionProps, 'retry'>) => (
  <View style={styles.section} {...busy(!retry)} testID="loading_home_service">
    {title}
    <ToCome retry={retry}>
      <View style={styles.row}>
        {ArrayUtils.fillIndex(inRow).map((index) => (
          <SkeletonPlaceholder key={index} angle="leftTopToBottomRight" style={styles.tile}>
            <SkeletonPlaceholder.Item style={styles.picture} borderRadius={radius.lg} />
            <SkeletonPlaceholder.Item width={side * 0.7} height={16} />
          </SkeletonPlaceholder>
        ))}
      </View>
    </ToCome>
  </View>
);

/** The first services, and behind "More" all of them. */
export function HomeServices({ isLoading, retry }: SectionProps) {
  const services = useSelector(shown('homeServices'));
  const [isOpen, setOpen] = useState(false);
  if (!services && (isLoading || retry)) return <Skeleton retry={retry} />;
  if (!services?.length) return null;

  const hasMore = services.length > inRow;
  return (
    <View style={styles.section}>
      {title}
      <View style={styles.row}>
        {services.slice(0, hasMore ? inRow - 1 : inRow).map((service, index) => (
          <Tile
            key={index}
            name={service.name}
            picture={{ uri: service.urlPhoto ?? undefined }}
            testID={service.provider ?? ''}
            onPress={() => openService(service)}
          />
        ))}
        {hasMore && (
          <Tile
            name={translate('home.moreServices')}
            picture={images['more-service-icon']}
            testID="moreIcon"
            onPress={() => {
              trackEvent(analyticsMixPanelKeyEvent.openModal, { name: modalName.moreServices });
              setOpen(true);
            }}
          />
        )}
      </View>
      <Drawer.SingleSelectService
        title={translate('home.services')}
        data={[...services]}
        visible={isOpen}
        onDismiss={() => setOpen(false)}
        onSelect={openService}
        testID="service"
      />
    </View>
  );
}

const side = scaledSize.verticalScale(66);

const styles = StyleSheet.create({
  section: { padding: scaled(space[4]), paddingTop: scaled(space[2]), gap: scaled(space[4]) },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // A fifth each can be a hair wider than a phone's row.
  tile: { width: `${99.5 / inRow}%`, alignItems: 'center', gap: scaled(space[1.5]) },
  picture: { width: side, height: side },
});
