// The behaviours that screens share.
export { EGetItemsListStatus, useItemDetail, useItemsList } from '../lists';
export { usePrefetchImage } from '../image/prefetch-image';
export { useAdjustBrightness } from './useAdjustBrightness';
export { useAnotherTry } from './useAnotherTry';
export { useAppear } from './useAppear';
export { useAppState, useAppStateChange } from './useAppState';
export { useAskerGone } from './useAskerGone';
export { useAuth } from './useAuth';
export {
  AutomaticInvocationWhenEnum,
  useAutomaticInvocationWhen,
} from './useAutomaticInvocationWhen';
export { useBackHandler } from './useBackHandler';
export { areaFieldOf, useCityAndStateByCountry } from './useCityAndStateByCountry';
export { useClock } from './useClock';
export { TimerTypeEnum, useCountdown } from './useCountdown';
export { useDebounce } from './useDebounce';
export { useDisAppear } from './useDisAppear';
export { useFullScreen } from './useFullScreen';
export { useHTMLHook } from './useHTMLHook';
export { useIsMounted } from './useIsMounted';
export { useKeyboard } from './useKeyboard';
export { useLatest } from './useLatest';
export { useLifeCircleEvents } from './useLifeCircleEvents';
export { useClearAllLoggers, useCreateLogger, useLoggersList } from './useLoggers';
export { OrientationProvider, useOrientation } from './useOrientation';
export { useOnceDrawn } from './useOnceDrawn';
export { usePrevious } from './usePrevious';
export { useRenewal, type RenewOn } from './useRenewal';
export { useStatusBar, useStatusBarOptions } from './useStatusBar';
export { useSwipeBack } from './useSwipeBack';
export { useThrottle } from './useThrottle';
export { useWhenInFront } from './useWhenInFront';
