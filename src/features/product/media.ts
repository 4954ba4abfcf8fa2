import { CarouselItemEnum, type CarouselMediaItem } from '@/common-ui';
import type { Product, ProductDetail } from '@/domain/products/product';

type Variant = NonNullable<ProductDetail['variants']>[number];
type Medium = NonNullable<Variant['media']>[number];

/** What else the server sends is a video. */
const isPicture = ({ mediaType }: Medium) => Number(mediaType) === 0;

/** The picture that stands for a variant; of a video, its still. */
export function pictureOf({ media }: Variant): string {
  const [first] = media ?? [];
  return (first && (isPicture(first) ? first.mediaUrl : first.thumbnail)) || '';
}

/** The product's own picture, then whatever its variants show. */
export function mediaOf(
  { urlImage }: Product,
  variants: ProductDetail['variants'],
): CarouselMediaItem[] {
  const shown = (variants ?? []).flatMap(({ media }) => media ?? []);
  return [
    { type: CarouselItemEnum.IMAGE, imageUrl: urlImage },
    ...shown.map((medium) =>
      isPicture(medium)
        ? { type: CarouselItemEnum.IMAGE, imageUrl: medium.mediaUrl }
        : { type: CarouselItemEnum.VIDEO, fileMp4: medium.mediaUrl },
    ),
  ];
}
