import { HStack, playable, VStack } from '@/common-ui';
import { AssetItem } from './detail/AssetItem';
import { PackTile as PlainPackTile, PackTileSkeleton } from './lists/PackTile';
import type { Asset } from './pack';

export default { title: 'Shopping/Packs' };

const PackTile = playable(PlainPackTile, {
  controls: { title: '', subTitle: '', picture: '', price: '', worth: '' },
});

const nothing = () => undefined;

export const Tiles = () => (
  <VStack spacing="4">
    <HStack spacing="3">
      <PackTile
        title="Coffee Mornings"
        subTitle="Breakfast by the water, and something to take home."
        picture="/pictures/tile/Coffee.svg"
        onPress={nothing}
        testID="pack"
      />
      <PackTileSkeleton />
    </HStack>
    <HStack spacing="3">
      <PackTile
        title="A Day for Two"
        picture="/pictures/tile/Coffee%20Tasting.svg"
        price="BSD 60.00"
        worth="BSD 80.00"
        onPress={nothing}
        testID="reduced"
      />
      <PackTile title="A First Taste" price="Free" onPress={nothing} testID="free" />
    </HStack>
  </VStack>
);

const asset = (own: Partial<Asset>) => ({ merchantName: 'Harbour Coffee', ...own }) as Asset;

export const Contents = () => (
  <VStack spacing="4">
    <HStack spacing="3">
      <AssetItem
        asset={asset({
          assetType: 'GIFT_PLIM',
          assetName: 'Harbour Coffee Gift Card',
          thumbnailUrl: '/pictures/giftCard/Harbour%20Coffee.svg',
          price: 30,
        })}
        testID="giftCard"
      />
      <AssetItem
        asset={asset({
          assetType: 'TICKET',
          assetName: 'Coffee Tasting',
          thumbnailUrl: '/pictures/event/Coffee%20Tasting.svg',
          price: 25,
        })}
        testID="ticket"
      />
    </HStack>
    <AssetItem
      asset={asset({
        assetType: 'COUPON',
        assetName: '15% off at Harbour Coffee',
        thumbnailUrl: '/pictures/coupon/15%25%20off.svg',
        couponType: 2,
        percentOff: 15,
        expireDate: Date.UTC(2026, 11, 31, 12),
      })}
      testID="coupon"
    />
  </VStack>
);
