// Records for stories and tests, in the shapes of the server's answers. They are read, never written.
export { dataServices, IJMSampleResult, localizationList, MockNavBarList } from './application';
export { cardListSample, MockCardData, sampleCards, sandDollarCardSample } from './cards';
export {
  buyNowResponseMock,
  dataChipList,
  productCarouselSample,
  productOptions,
  selectAtributeOptionProduct,
  selectQuantityProduct,
} from './choices';
export { sampleCoupons, sampleGiftCards } from './discounts';
export {
  cartItem,
  dataCartItem,
  dataStoreLocation,
  mockGiftCards,
  productInformationMock,
  sampleLines,
  shippingInformationMock,
  storeInfo,
} from './orders';
export { allowQRCode, mockUpTransaction, QRCodeDataSample } from './payments';
export { IMAGE_DEFAULT } from './pictures';
export {
  locale,
  mockProductDetail,
  productDetail,
  productItemSimple,
  productItemTypeProductMultipleVariant,
  productItemTypeProductSimpleVariant,
  productListing,
  productWithoutOption,
} from './products';
