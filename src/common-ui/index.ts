// The one door to this room. A build follows each name written here to its own file, so a screen pays for
// what it uses (`export *` would bring all of it). Modules of the room import one another directly.
export {
  ActionSheet,
  BottomSheetModal,
  useGetShortenActionSheetItem,
  withActionSheet,
  type ActionSheetProps,
  type BottomSheetItem,
  type SheetAction,
} from './action-sheet';
export {
  authFoot,
  AuthFooter,
  authLook,
  AuthScreen,
  authTells,
  isColorful,
  onAuthGround,
  refuseOnAuthGround,
  sayOnColor,
} from './auth-screen';
export { BadgeNumber } from './badge';
export { Box, BoxFactory, HStack, Spacer, VStack } from './box';
export { Button, type ButtonProps, type ButtonType } from './button';
export {
  BarCodeGenerate,
  QRCodeGenerate,
  type BarCodeGenerateProps,
  type QRCodeGenerateProps,
} from './codes';
export { ColorfulGround } from './colorful-ground';
export {
  DateTimePicker,
  DateTimePickerBottomSheet,
  DateTimePickerMode,
  IconDatePickerComponent,
  RangePicker,
  TimePicker,
  type DateRange,
} from './date-time';
export { Drawer, type DrawerItem, type HomeServiceRecord } from './drawers';
export { Checkbox } from './drawers/Checkbox';
export { ItemDrawer, type ItemDrawerProps } from './drawers/ItemDrawer';
export { TabItem } from './drawers/TabItem';
export {
  AboveKeyboard,
  Container,
  Content,
  Divider,
  floatingButton,
  FloatingHeader,
  Footer,
  Header,
  KeepInSight,
  ListScreen,
  useSight,
  type AwareScrollView,
  type ContainerProps,
  type ContentProps,
  type FooterProps,
  type HeaderProps,
} from './frame';
export { scaleXStyleRTL } from './helpers/direction';
export { useInsets } from './helpers/insets';
export {
  configurableField,
  getConfigurableButtonType,
  getConfigurableColor,
  getConfigurableTextColor,
} from './helpers/tenantLook';
export { concatTestID, makeTestAttributes } from './helpers/testAttributes';
export { getNameBeforeDot, isValidEmail, removeNonNumericChars } from './helpers/texts';
export {
  areaFieldOf,
  AutomaticInvocationWhenEnum,
  useAdjustBrightness,
  useAppear,
  useAppState,
  useAppStateChange,
  useAuth,
  useAutomaticInvocationWhen,
  useBackHandler,
  useCityAndStateByCountry,
  useCountdown,
  useDisAppear,
  useFullScreen,
  useHTMLHook,
  useIsMounted,
  useKeyboard,
  useLatest,
  useRenewal,
  useStatusBar,
  type CountdownStatus,
} from './hooks';
export { Chevron } from './icon/Chevron';
export { withIconResizeHOC } from './icon/withIconResizeHOC';
export {
  CrossFadeIcon,
  IconBase,
  IconButton,
  isEqualIcon,
  isValidIcon,
  type IconButtonProps,
  type IconSource,
} from './icon-button';
export { Image, ImageBase, ImageRatios } from './image';
export { AmountInput, type AmountInputProps } from './inputs/amount-input';
export { ChoiceField, type ChoiceFieldProps } from './inputs/choice-field';
export { CodeField, type CodeFieldProps } from './inputs/code-field';
export {
  FormField,
  useField,
  useForm,
  useFormState,
  type Form,
  type FormErrors,
  type FormOptions,
  FormButton,
} from './inputs/form';
export { keepsFocus } from './inputs/field/keepsFocus';
export { MemoInput, type MemoInputProps } from './inputs/memo-input';
export {
  defaultMessageErrors,
  MAX_LENGTH_PASSWORD,
  MIN_LENGTH_PASSWORD,
  NewPasswordInput,
  newPasswordProblem,
  PasswordCheckList,
  ShowPasswordButton,
} from './inputs/password-check-list';
export { PointItem, PointItemHeader } from './inputs/point-item';
export { PrefixSubFixInput } from './inputs/prefix-sub-fix-input';
export { SearchBar, SearchBarV2, type SearchBarProps, type SearchField } from './inputs/search-bar';
export { SearchRow, useSearch, type SearchRowProps } from './inputs/search-row';
export {
  InputVariants,
  TextInput,
  type InputVariant,
  type TextInputProps,
} from './inputs/text-input';
export {
  TextInputBase,
  typing,
  type FieldStatus,
  type NativeField,
  type TextInputBaseProps,
} from './inputs/text-input-base';
export { validationAndToastEmail, validationAndToastPhoneNumber } from './inputs/validationToasts';
export { KeyboardNumeric, type KeyboardNumericProps } from './keypad';
export {
  EGetItemsListStatus,
  itemActions,
  itemsListOf,
  List,
  RecordScreen,
  RefreshControl,
  useItemDetail,
  useItemsList,
  VerticalList,
  type AskPage,
  type ItemOf,
  type ItemState,
  type ListProps,
  type ListRef,
  type VerticalListProps,
  type Page,
  type PageAsked,
  type ItemsListStatus,
} from './lists';
export { Failed } from './lists/insteadOfRows';
export { Loading, SchemaSkeleton, SkeletonPlaceholder, type LoadingProps } from './loading';
export {
  CarouselItemEnum,
  FullScreenImageDrawer,
  VideoPlayer,
  type CarouselMediaItem,
  type FullScreenImageDrawerProps,
  type VideoPlayerProps,
} from './media';
export { Layer, LayerHost, ModalCustom, NavigationBar, NoResultsFound } from './modal';
export {
  CountryPicker,
  PhoneInputStatusEnum,
  PhoneNumberInput,
  type CountryPickerProps,
  type PhoneInputStatus,
  type PhoneNumberInputProps,
} from './inputs/phone-input';
export {
  afterPin,
  enterPin,
  holdForMoney,
  InputPin,
  PinDrawer,
  usePinEntry,
  withCheckedPin,
  withPin,
} from './pin-drawer';
export { Note } from './note';
export { PopupProvider } from './popup';
export { useProportions } from './image/useProportions';
export { PrefetchImage, usePrefetchImage, type PrefetchImageProps } from './image/prefetch-image';
export { resizeImageAndGetBase64 } from './image/resizeImageAndGetBase64';
export { RichText, WebViewDrawer } from './rich-text';
export { ErrorBoundary, OptimizedScene, SeeMoreButton, SubmitButton } from './scene';
export {
  Chip,
  ChipCustom,
  ChipSelection,
  ChipVariants,
  OptionType,
  Radio,
  Section,
  SectionContainer,
  SectionHeader,
  SectionItem,
  SelectionChip,
  SelectionChipsList,
  SelectionItemsList,
  Step,
  Toggle,
  type OptionReport,
  type SectionItemData,
  type SelectionChipProps,
  type ToggleProps,
} from './selection';
export {
  Sheet,
  SheetHeader,
  type SheetHandle,
  type SheetHeaderProps,
  type SheetProps,
  useSheetScroll,
} from './sheet';
export {
  FontScaleType,
  Text,
  TextVariants,
  type FontScale,
  type TextProps,
  type TextVariant,
} from './text';
export { DarkTheme, LightTheme, useAppTheme, withTheme, type AppTheme } from './theme';
export { alpha } from './theme/alpha';
export {
  AlertStatic,
  copyWithToast,
  Toast,
  toastDanger,
  ToastDurations,
  ToastMessagesContainer,
  toastSuccess,
  ToastType,
  type ToastOptions,
} from './toast';
export { TabBar, TopTabList, TopTabNavigator, WalletTabKeys, type TopTab } from './top-tabs';
export { Touchable, type TouchableProps } from './touchable';
export { AppVectorIcons, VectorIcon, type Glyph } from './vector-icons';
export { Detail } from './panel/Detail';
export { Panel, PanelLine } from './panel';
export { PayeePanel, PicturePanel } from './panel/PicturePanel';
export { WalletItemFrame } from './wallet-paper';
export { WebView } from './web-view';
export { DrawerSheet } from './drawers/DrawerSheet';
export { OpenDrawer } from './drawers/OpenDrawer';
export { SingleDrawerWithSearch } from './drawers/SingleDrawerWithSearch';
export { headerHeight } from './frame/Header';
export { useNativeDriver } from './helpers/nativeDriver';
export { type Focusable } from './inputs/field';
export { usePressedField } from './inputs/field/focus';
export { FormFooter } from './inputs/form/FormFooter';
export { Flag } from './inputs/phone-input/Flag';
export { inGroups } from './lists/groups';
export { itemSlice, type ItemRoot } from './lists/itemSlice';
export { type Filters } from './lists/pages';
export { ControlButton } from './media/ControlButton';
export { VideoStill } from './media/VideoStill';
export { loadImageFullScreen } from './media/loadEnlarged';
export { WholeScreen } from './modal/WholeScreen';
export { later } from './scene/later';
export { Mark } from './selection/Mark';
export { Row } from './selection/Row';
export { typeStyle } from './text/variants';
