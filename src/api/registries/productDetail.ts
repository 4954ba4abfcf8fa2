import { query } from '../registry';
import { product, productParts } from './records/products';

export const ProductDetailGQL = {
  GetProductDetailQuery: query('findProductsById', {
    input: 'FindProductsByIdInput',
    inputFields: { id: 'number' },
    envelope: ['status', 'trace', 'clientMessage', 'countRecord', 'statusCode'],
    result: { ...product, ...productParts },
  }),
};
