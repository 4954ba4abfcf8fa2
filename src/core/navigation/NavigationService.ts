import {
  CommonActions,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { keyboard } from '@/platform/keyboard';
import { ScreenName, type RouteKey } from '../constants/screenNames';
import { authSelectors, type AuthRoot } from '../session/authSlice';
import { store } from '../store/store';
import { DestinationBackup } from './DestinationBackup';
import { navigationRootRef, type AnyParams } from './refs';
import type { RouteArguments } from './routes';

/** The root stack's one frame: signed in or signed out. */
export const AuthGuardStackName = { auth: 'AuthStackNavigator', logged: 'LoggedGuard' } as const;

// Chat tells what it knows when it starts; until then no conversation is known.
let isConversationKnown: (conversationId: unknown) => boolean = () => false;
export function setConversationLookup(lookup: typeof isConversationKnown) {
  isConversationKnown = lookup;
}

// A tab may have a name of the server's choosing, which stands for itself.
const nameOf = (key: RouteKey): string => ScreenName[key] ?? key;
const isLoggedIn = () => authSelectors.isLoggedIn(store.getState<AuthRoot>());

/** The main stack's state, once it is drawn. */
function mainStack(): NavigationState | undefined {
  const frame = navigationRootRef.current?.getRootState()?.routes[0];
  return frame?.name === AuthGuardStackName.logged && frame.state?.routes.length
    ? (frame.state as NavigationState)
    : undefined;
}

/** Whether a route is in the stack, or is the tab in front. */
function isOpen({ routes }: NavigationState, name: string) {
  const tabs = routes[0]?.state;
  return (
    routes.some((route) => route.name === name) || tabs?.routes[tabs.index ?? 0]?.name === name
  );
}

/** Opens a route of the stack or of its tabs; what lies above a route that is open already goes. */
function open(key: RouteKey, params?: AnyParams) {
  const name = nameOf(key);
  const tabs = mainStack()?.routes[0];
  const isTab = tabs?.state?.routeNames?.includes(name);
  const action =
    tabs && isTab
      ? CommonActions.navigate(tabs.name, { screen: name, params }, { pop: true })
      : CommonActions.navigate(name, params, { pop: true });
  navigationRootRef.current?.dispatch(action);
}

let waiting: (() => void) | undefined;

const isFrameDrawn = () => !!navigationRootRef.current && (!isLoggedIn() || !!mainStack());

// Right after a sign-in the main stack is still to be drawn: the latest step waits for it.
function onceFrameIsDrawn(step: () => void) {
  waiting = undefined;
  if (isFrameDrawn()) step();
  else waiting = step;
}

function openConversation(params?: AnyParams) {
  const root = store.getState<AuthRoot>();
  // A newcomer's message may have been meant for the member before.
  const isReturning = isLoggedIn() && !authSelectors.isNewcomer(root);
  const hasUsers = Array.isArray(params?.users) && params.users.length > 0;
  if (isReturning || hasUsers || isConversationKnown(params?.conversationId))
    open('chatConversationMessagesListScreen', params);
  else open('MessageTab', { isNeedNavigate: true });
}

function openAny(key: RouteKey, params?: AnyParams) {
  if (key === 'chatConversationMessagesListScreen') openConversation(params);
  else open(key, params);
}

function openAboveTabs(key: RouteKey, params?: AnyParams) {
  const stack = mainStack();
  const tabs = stack?.routes[0];
  if (!stack || !tabs) return;
  // A tab has its place among the others.
  if (!stack.routeNames.includes(nameOf(key))) return open(key, params);
  const routes = [tabs, { name: nameOf(key), params }] as PartialState<NavigationState>['routes'];
  navigationRootRef.current?.dispatch({
    ...CommonActions.reset({ index: 1, routes }),
    target: stack.key,
  });
}

/** How code outside a screen navigates, and most screens too: by route key, signing in where needed. */
export const NavigationService = {
  navigationRootRef,

  navigate<Key extends RouteKey>(key: Key, ...[params]: RouteArguments<Key>) {
    const isSignIn = key === 'signInScreen' && !params?.isNeedNavigate;
    if (key !== 'HomeTab' && !isSignIn) {
      DestinationBackup.resetBackup();
      DestinationBackup.save(key, params);
    }
    const needsSignIn = (!isLoggedIn() && key !== 'HomeTab') || params?.forceCheckAuthentication;
    onceFrameIsDrawn(() => (needsSignIn ? open('signInScreen') : openAny(key, params)));
  },

  navigateWithoutAuthentication<Key extends RouteKey>(key: Key, ...[params]: RouteArguments<Key>) {
    open(key, params);
  },

  /** Keeps for the member's return where they are heading or are, and no screen that they have left. */
  backupDestination() {
    const { screenName } = DestinationBackup.get();
    const stack = mainStack();
    if (screenName && stack && !waiting && !isOpen(stack, nameOf(screenName)))
      DestinationBackup.reset();
    DestinationBackup.backup();
  },

  /** Goes on to where the member was heading before the sign-in. */
  navigateToDestination(defaults?: AnyParams, givenKey?: RouteKey) {
    const { screenName, params } = DestinationBackup.get();
    const key = givenKey ?? screenName;
    const merged = { ...defaults, ...params };
    DestinationBackup.reset();
    if (!key || !isLoggedIn()) return;
    onceFrameIsDrawn(() =>
      merged.isNeedNavigate ? openAny(key, merged) : openAboveTabs(key, merged),
    );
  },

  /** Ends what led up to a sign-in: none of its steps is left to go back to. */
  endAtSignIn() {
    if (mainStack()) openAboveTabs('signInScreen');
    else open('signInScreen');
  },

  /** Called by the frame whenever what is drawn has changed. */
  onFrameDrawn() {
    if (!waiting || !isFrameDrawn()) return;
    const step = waiting;
    waiting = undefined;
    step();
  },

  goBack() {
    if (!navigationRootRef.current?.canGoBack()) return;
    // Android would leave it up for a field of the screen below.
    if (keyboard.height()) keyboard.dismiss();
    navigationRootRef.current.goBack();
  },
  replace<Key extends RouteKey>(key: Key, ...[params]: RouteArguments<Key>) {
    navigationRootRef.current?.dispatch(StackActions.replace(nameOf(key), params));
  },
  push<Key extends RouteKey>(key: Key, ...[params]: RouteArguments<Key>) {
    navigationRootRef.current?.dispatch(StackActions.push(nameOf(key), params));
  },
  popToTopStack() {
    if (navigationRootRef.current?.canGoBack())
      navigationRootRef.current.dispatch(StackActions.popToTop());
  },
};
