import { money, texts, values } from '../../registry';
import { locale } from './locale';

/** A choice that a product offers, such as its size. */
export const optionGroup = {
  name: 'text',
  ...values('id', 'type', 'idProduct', 'selectValue', 'text', 'selected', 'selectedAttValueId'),
  lstAttributeValue: [
    {
      ...values('valueAttribute', 'idAttributeProductBean', 'isSelect', 'id'),
      ...money('priceByAttribute'),
      selected: 'value',
    },
  ],
} as const;

export const product = {
  ...texts('productType', 'merchantName', 'urlImage', 'imagePreview', 'description'),
  ...texts('categoryName', 'barcode', 'kzCode', 'kzName', 'universalProductCode', 'title'),
  ...values('idProducts', 'productVariantId', 'fkUser', 'discount', 'taxPercent', 'pointToPrice'),
  ...values('isPointRedeem', 'stockInUse', 'haveTax', 'categoryId', 'idPlimMerchant', 'quantity'),
  ...values('idZoneG', 'version', 'createdDate'),
  ...money('minPrice', 'maxPrice', 'discountedMinPrice', 'discountedMaxPrice', 'orig_price'),
  ...money('discountPrice'),
  locale,
} as const;

export const productExtras = {
  productMedia: 'whole',
  variants: 'whole',
  options: 'whole',
  tags: 'whole',
  cashbackPoint: 'money',
} as const;

const oneValue = { id: 'value', value: 'text' } as const;

/** What the product's own page shows besides: what there is to choose, with prices and pictures. */
export const productParts = {
  productMedia: [texts('thumbnailUrl', 'videoUrl')],
  variants: [
    {
      ...values('id', 'quantity', 'sold', 'pointEarnedAmount', 'stockInUse', 'description'),
      ...money('price', 'discountedPrice'),
      media: [
        { ...values('id', 'mediaType'), ...texts('mediaUrl', 'originMediaUrl', 'thumbnail') },
      ],
      attributes: [{ id: 'value', name: 'text', value: oneValue }],
    },
  ],
  options: [{ id: 'value', name: 'text', values: [oneValue] }],
  tags: [{ ...values('id', 'name', 'description', 'productsCount'), productIds: 'whole' }],
  listAttribute: [optionGroup],
} as const;
