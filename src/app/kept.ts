// Nothing in the application calls these yet.
export {
  ActionsCallbackSSOConst,
  AdsScript,
  AlwaysAuthChildrenGuard,
  AlwaysAuthGuard,
  APP_VERSION_IS_INVALID_V2,
  BackgroundService,
  type CanDeactivate,
  type CanLoad,
  canOpenLink,
  CLIENT_NAME_COURT_PAY,
  completeUrl,
  FlexAlign,
  FlexDirection,
  FontUtils,
  formatNumberWithCommas,
  formatPhoneNumber,
  formatPointCurrency,
  formatToBSDCurrency,
  getKeyboardHeight,
  getSystemSetting,
  getUnmountOnBlur,
  getUrlFromString,
  hitSlopButton,
  insertBetweenElement,
  isArrayEqual,
  isEmailAddress,
  MAX_REDEMPTION_POINTS,
  mockSkeletonList,
  OnlyLoggedInUsersGuard,
  openSMS,
  OrderBy,
  OrderDirection,
  Platforms,
  removeDuplicate,
  type Resolve,
  ResizeMode,
  ResponseParser,
  safeTernaryOperator,
  SD_ONDALO_INVOICE,
  SD_ONDALO_SANDBOX_INVOICE,
  SizePercent,
  STATUS,
  TimeUtils,
  useLocation,
  validationCardTypeAdditionCardNumber,
  validCreditCard,
  walletSelectors,
} from '@/core';
export { getCountryCode, phoneValidation } from '@/core/phoneNumbers';
export {
  BottomSheetTextInput,
  formattedNumber,
  getConfigurableButtonType,
  getConfigurableTextColor,
  OrientationProvider,
  useAppState,
  useAppTheme,
  useCityAndStateByCountry,
  useCreateLogger,
  useGetShortenActionSheetItem,
  useLifeCircleEvents,
  useOrientation,
  usePrevious,
  useThrottle,
  validationAndToastEmail,
  validationAndToastPhoneNumber,
} from '@/common-ui';
export { ScanQrInputQL } from '@/api';
export { ErrorEventsSubscriptions } from '@/api/errors';
export { getOtherMessage } from '@/api/messages';
export { AmazonConfig } from '@/domain/identity-server/presets/AmazonConfig';
export { FacebookConfig } from '@/domain/identity-server/presets/FacebookConfig';
export { GoogleConfig } from '@/domain/identity-server/presets/GoogleConfig';
export { PushTypeEvents } from '@/domain/notifications/pushTypes';
export { UserTypeFromFKPlimTypeEnum } from '@/domain/recipients/recipient';
export {
  allowQRCode,
  buyNowResponseMock,
  cardListSample,
  dataCartItem,
  dataChipList,
  IJMSampleResult,
  localizationList,
  mockGiftCards,
  mockUpTransaction,
  productInformationMock,
  productOptions,
  QRCodeDataSample,
  sandDollarCardSample,
  selectQuantityProduct,
} from '@/domain/samples';
export { getAmountTransactionList, getPaymentMethod } from '@/domain/transactions/amounts';
export { encipher } from '@/features/chat/cipher';
export {
  clearMessages,
  createGroupConversation,
  deleteConversation,
  getDisplayedConversationNotifications,
  joinConversationById,
  sendHeldFile,
  setConversationMuted,
} from '@/features/chat/managing';
export { getYouTubeVideoId } from '@/features/home/contents/videoLinks';
export {
  customTransceiveIsoDep,
  customTransceiveNfcV,
  customTransceiverNfcA,
} from '@/features/nfc/tags/commands';
export {
  eraseNfcA,
  formatNdefAndroid,
  readNdefOnce,
  readNxpSigNtag2xx,
  readTag,
  writeNdef,
} from '@/features/nfc/tags/tags';
export { getProfileCase, updateAccountCase } from '@/features/sign-in/accountCases';
export { createNewUser } from '@/features/sign-in/memberRecord';
export { getFriendList, verifyPaymentLimit } from '@/features/transfer/transferCases';
export {
  getAllLinkedDevices,
  getPaymentDeviceDetail,
  unlinkPaymentDevice,
  updatePaymentDeivce,
} from '@/features/wristbands/paymentDeviceCases';
