// The one door to this room. A build follows each name written here to its own file, so a screen pays for
// what it uses (`export *` would bring all of it). Modules of the room import one another directly.
// In the order of the files, so that lines added at the same time seldom meet.
export {
  ActionSheet,
  type ActionSheetProps,
  BottomSheetModal,
  type SheetAction,
  useGetShortenActionSheetItem,
  withActionSheet,
} from './action-sheet';
export { type AdUnitEntry, AdsView, CarouselAds } from './ads';
export {
  authFoot,
  AuthFooter,
  authGround,
  authLook,
  AuthScreen,
  authTells,
  colorfulGround,
  groundWithMessages,
  isColorful,
  onAuthGround,
  refuseOnAuthGround,
  sayOnColor,
  sayUntilSignIn,
  whiteGround,
} from './auth-screen';
export { AuthPasswordScreen } from './auth-screen/AuthPasswordScreen';
export { BadgeNumber } from './badge';
export { Box, BoxFactory, HStack, Spacer, VStack } from './box';
export { Button, type ButtonProps, type ButtonType } from './button';
export { BarCodeGenerate, QRCodeGenerate } from './codes';
export { ColorfulGround } from './colorful-ground';
export {
  type DateRange,
  DateTimePicker,
  DateTimePickerBottomSheet,
  DateTimePickerMode,
  IconDatePickerComponent,
  RangePicker,
  TimePicker,
} from './date-time';
export { Drawer, type DrawerItem, type HomeServiceRecord } from './drawers';
export { Checkbox } from './drawers/Checkbox';
export { DrawerSheet } from './drawers/DrawerSheet';
export { ItemDrawer, type ItemDrawerProps } from './drawers/ItemDrawer';
export { OpenDrawer } from './drawers/OpenDrawer';
export { SingleDrawerWithSearch } from './drawers/SingleDrawerWithSearch';
export { TabItem } from './drawers/TabItem';
export {
  AboveKeyboard,
  Container,
  Content,
  Divider,
  floatingButton,
  FloatingHeader,
  Footer,
  type FooterProps,
  Header,
  type HeaderProps,
  KeepInSight,
  ListScreen,
  useSight,
} from './frame';
export { headerHeight } from './frame/Header';
export { busy } from './helpers/busy';
export { scaleXStyleRTL } from './helpers/direction';
export { HasFoot, useClearEnd, useFootInset, useInsets, useTabBarInset } from './helpers/insets';
export { useNativeDriver } from './helpers/nativeDriver';
export { ImageSharedTransitionTag } from './image/sharedTag';
export {
  type Controls,
  type ControlValue,
  type ControlValues,
  playable,
  type PlayPanel,
  PlayPanelContext,
} from './helpers/playable';
export { samplePicture } from './helpers/samplePicture';
export { spokenAs } from './helpers/spokenAs';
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
  OrientationProvider,
  TimerTypeEnum,
  useAdjustBrightness,
  useAnotherTry,
  useAppear,
  useAppState,
  useAppStateChange,
  useAskerGone,
  useAuth,
  useAutomaticInvocationWhen,
  useBackHandler,
  useCityAndStateByCountry,
  useClearAllLoggers,
  useClock,
  useCountdown,
  useCreateLogger,
  useDebounce,
  useDisAppear,
  useFullScreen,
  useHTMLHook,
  useIsMounted,
  useKeyboard,
  useLatest,
  useLifeCircleEvents,
  useLoggersList,
  useOrientation,
  useOnceDrawn,
  usePrevious,
  type RenewOn,
  useRenewal,
  useStatusBar,
  useStatusBarOptions,
  useSwipeBack,
  useThrottle,
  useWhenInFront,
} from './hooks';
export {
  CrossFadeIcon,
  IconBase,
  IconButton,
  type IconButtonProps,
  type IconSource,
  isEqualIcon,
  isValidIcon,
} from './icon-button';
export { Chevron } from './icon/Chevron';
export { withIconResizeHOC } from './icon/withIconResizeHOC';
export { Image, ImageBase, ImageRatios } from './image';
export { PrefetchImage, usePrefetchImage } from './image/prefetch-image';
export { resizeImageAndGetBase64 } from './image/resizeImageAndGetBase64';
export { useProportions } from './image/useProportions';
export { AmountInput, type AmountInputProps } from './inputs/amount-input';
export { addSignPrefixAndSuffix, formattedNumber } from './inputs/amount-input/formattedNumber';
export { type Choice, ChoiceField } from './inputs/choice-field';
export { CodeField } from './inputs/code-field';
export { type Focusable } from './inputs/field';
export { usePressedField } from './inputs/field/focus';
export { keepsFocus } from './inputs/field/keepsFocus';
export { isTextTyped, useNotedText } from './inputs/field/typed';
export {
  type Form,
  FormButton,
  type FormErrors,
  FormField,
  type FormOptions,
  useField,
  useForm,
  useFormState,
} from './inputs/form';
export { FormFooter } from './inputs/form/FormFooter';
export { MemoInput } from './inputs/memo-input';
export {
  defaultMessageErrors,
  MAX_LENGTH_PASSWORD,
  MIN_LENGTH_PASSWORD,
  NewPasswordInput,
  newPasswordProblem,
  PasswordCheckList,
  PasswordCheckListBottomSheet,
  ShowPasswordButton,
} from './inputs/password-check-list';
export { firstFailure } from './inputs/password-check-list/rules';
export {
  CountryPicker,
  PhoneInputStatusEnum,
  PhoneNumberInput,
  type PhoneNumberInputProps,
} from './inputs/phone-input';
export { Flag, flagIcon } from './inputs/phone-input/Flag';
export { loadAllCountries } from './inputs/phone-input/useCountries';
export { PointItem, PointItemHeader } from './inputs/point-item';
export { PrefixSubFixInput } from './inputs/prefix-sub-fix-input';
export { SearchBar, type SearchBarProps, SearchBarV2, type SearchField } from './inputs/search-bar';
export { SearchRow, type SearchRowProps, useSearch } from './inputs/search-row';
export { FilterButton } from './inputs/search-row/FilterButton';
export {
  BottomSheetTextInput,
  type InputVariant,
  InputVariants,
  TextInput,
  type TextInputProps,
} from './inputs/text-input';
export {
  type FieldStatus,
  type NativeField,
  TextInputBase,
  type TextInputBaseProps,
  typing,
} from './inputs/text-input-base';
export { validationAndToastEmail, validationAndToastPhoneNumber } from './inputs/validationToasts';
export { KeyboardNumeric } from './keypad';
export {
  type AskPage,
  EGetItemsListStatus,
  itemActions,
  type ItemOf,
  itemsListOf,
  type ItemsListStatus,
  List,
  type ListProps,
  type ListRef,
  type Page,
  type PageAsked,
  RecordScreen,
  RefreshControl,
  useItemDetail,
  useItemsList,
  VerticalList,
  type VerticalListProps,
} from './lists';
export { inGroups } from './lists/groups';
export { Failed, ToCome, TryAgain } from './lists/insteadOfRows';
export { type ItemRoot, itemSlice } from './lists/itemSlice';
export { type Filters } from './lists/pages';
export { Loading, SchemaSkeleton, SkeletonPlaceholder } from './loading';
export {
  CarouselImageFullScreen,
  CarouselItemEnum,
  type CarouselMediaItem,
  FullScreenImageDrawer,
  VideoPlayer,
} from './media';
export { ControlButton } from './media/ControlButton';
export { loadImageFullScreen } from './media/loadEnlarged';
export { VideoStill } from './media/VideoStill';
export { IsCovered, Layer, LayerHost, ModalCustom, NavigationBar, NoResultsFound } from './modal';
export { WholeScreen } from './modal/WholeScreen';
export { Note } from './note';
export { Panel, PanelLine } from './panel';
export { Detail } from './panel/Detail';
export { PayeePanel, PicturePanel } from './panel/PicturePanel';
export {
  enterPin,
  holdForMoney,
  InputPin,
  isWrongPin,
  PinDrawer,
  pinIsAsked,
  usePinEntry,
  withCheckedPin,
  withPin,
} from './pin-drawer';
export { PopupProvider } from './popup';
export { RichText, WebViewDrawer } from './rich-text';
export { ErrorBoundary, OptimizedScene, SeeMoreButton, SubmitButton } from './scene';
export { fetchCode, missingCode } from './scene/fetchCode';
export { later } from './scene/later';
export {
  Chip,
  ChipCustom,
  ChipSelection,
  ChipVariants,
  type OptionReport,
  OptionType,
  Radio,
  Section,
  SectionContainer,
  SectionHeader,
  SectionItem,
  SelectionChip,
  type SelectionChipProps,
  SelectionChipsList,
  SelectionItemsList,
  Step,
  Toggle,
} from './selection';
export { Mark } from './selection/Mark';
export { Row } from './selection/Row';
export {
  Sheet,
  type SheetHandle,
  SheetHeader,
  type SheetHeaderProps,
  type SheetProps,
  useSheetScroll,
} from './sheet';
export { FontScaleType, Text, type TextProps, type TextVariant, TextVariants } from './text';
export { TextMeter } from './text/TextMeter';
export { OldPrice } from './text/OldPrice';
export { SpokenNews } from './text/SpokenNews';
export { typeStyle } from './text/variants';
export { type AppTheme, DarkTheme, LightTheme, useAppTheme, withTheme } from './theme';
export { alpha } from './theme/alpha';
export {
  AlertStatic,
  copyWithToast,
  Toast,
  toastDanger,
  ToastDurations,
  ToastMessagesContainer,
  ToastMessagesProvider,
  type ToastOptions,
  toastSuccess,
  ToastType,
  useToasts,
} from './toast';
export { TabBar, type TopTab, TopTabList, TopTabNavigator, WalletTabKeys } from './top-tabs';
export { Touchable, type TouchableProps } from './touchable';
export { clock } from './media/clock';
export { AppVectorIcons, type Glyph, VectorIcon } from './vector-icons';
export { WalletItemFrame } from './wallet-paper';
export { WebView } from './web-view';
