import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { Image } from '../image';
import type { SheetHandle } from '../sheet';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { DrawerSheet, type DrawerProps } from './DrawerSheet';

export type HomeServiceRecord = {
  provider?: string | null;
  name?: string | null;
  urlPhoto?: string | null;
};

type SingleDrawerServicesProps<Service> = DrawerProps & {
  data?: Service[];
  onSelect?: (service: Service) => void;
  testID?: string;
};

/** Every service of the home screen, to open one. */
export function SingleDrawerServices<Service extends HomeServiceRecord>({
  data = [],
  onSelect,
  testID = 'services',
  ...rest
}: SingleDrawerServicesProps<Service>) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <DrawerSheet
      {...rest}
      sheet={sheet}
      testIDs={{
        row: `${testID}_header`,
        close: `${testID}_header_icon`,
        title: `${testID}_header_title`,
      }}
    >
      <View style={styles.grid} {...makeTestAttributes(`${testID}_content`)}>
        {data.map((service, index) => (
          <ItemDrawerService
            key={service.provider ?? index}
            title={service.name}
            image={service.urlPhoto}
            testID={`${testID}_service_item_${index}`}
            onPress={() => {
              sheet.current?.close();
              onSelect?.(service);
            }}
          />
        ))}
      </View>
    </DrawerSheet>
  );
}

type ItemDrawerServiceProps = {
  title?: string | null;
  image?: string | null;
  onPress?: () => void;
  testID: string;
};

const ItemDrawerService = ({ title, image, onPress, testID }: ItemDrawerServiceProps) => (
  <Touchable
    onPress={onPress}
    style={styles.tile}
    {...makeTestAttributes(concatTestID(testID, 'button'))}
  >
    <Image
      source={{ uri: image ?? undefined }}
      resizeMode="contain"
      isFramed={false}
      style={styles.picture}
      testID={testID}
    />
    <Text
      variants="caption"
      textAlignCenter
      numberOfLines={2}
      testID={concatTestID(testID, 'title')}
    >
      {title}
    </Text>
  </Touchable>
);

const { space } = LightTheme;
const side = scaledSize.verticalScale(66);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: scaled(space[4]),
    paddingHorizontal: scaled(space[2]),
    paddingBottom: scaled(space[4]),
  },
  tile: {
    width: '25%',
    alignItems: 'center',
    gap: scaled(space[1.5]),
    paddingHorizontal: scaled(space[1]),
  },
  picture: { width: side, height: side },
});
