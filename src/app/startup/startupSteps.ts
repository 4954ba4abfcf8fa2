import {
  AppConfigurationActions,
  ApplicationActions,
  AppService,
  authSelectors,
  defaultModuleConfiguration,
  getAppModuleConfiguration,
  getDeviceInfo,
  logger,
  loginSuccessAction,
  promiseTimeoutResolveNull,
  setDeviceIdAction,
  startTask,
  store,
  type ModuleConfiguration,
} from '@/core';
import { onConnected, sessionsEnded } from '@/api';
import { fetchCode } from '@/common-ui';
import { checkSensor } from '@/features/biometrics/sensor';
import {
  getConfigurableHomeScreen,
  getTenantConfiguration,
} from '@/features/configuration/configurationCases';
import { network } from '@/platform/network';
import type { RootState } from '../state';
import { restorePushToken } from './pushToken';
import { AppStartupAction, getAppStartupStatus, type StartupStatus } from './startupSlice';

/** The start goes on with what it has by then; what comes later is applied when it comes. */
const longestWait = 3_000;

const state = () => store.getState<RootState>();
const isMember = () => !!authSelectors.getLoginInformation(state());
const forAWhile = (steps: Promise<unknown>[]) =>
  promiseTimeoutResolveNull(longestWait, Promise.allSettled(steps));

const logFailure = (error: Error) => logger.error('A step beside the start failed:', error.message);

const lacksConnection = (outcome: unknown) =>
  (outcome as { reason?: string } | undefined)?.reason === 'offline';

/** Takes a step, and again when the connection is back that it needed, if the member is still there. */
async function take(step: () => unknown) {
  const session = sessionsEnded();
  const outcome = await Promise.resolve().then(step).catch(logFailure);
  if (!lacksConnection(outcome)) return;
  const stop = onConnected(() => {
    stop();
    if (session === sessionsEnded()) void take(step);
  });
}

/** Runs one of the start tables. The first screen doesn't wait for the code that its rows bring. */
export function runAll(table: 'afterStart' | 'whileSignedIn') {
  const session = sessionsEnded();
  fetchCode(
    () => import('./startTables'),
    (tables) => {
      if (table === 'afterStart' || session === sessionsEnded()) tables[table].forEach(take);
    },
  );
}

async function readDevice() {
  const info = await getDeviceInfo();
  // A slow device tells of the connection that there was when it was asked.
  const NETWORK_TYPE = AppService.instance.netInfo ?? info.NETWORK_TYPE;
  AppService.instance.setDeviceInfo({ ...info, NETWORK_TYPE });
  store.dispatch(setDeviceIdAction({ deviceId: info.DEVICE_ID ?? '' }));
}

async function readNetwork() {
  const found = await network.fetch();
  AppService.instance.onConnectionChange(found);
  store.dispatch(ApplicationActions.setConnected({ isConnected: AppService.instance.isConnected }));
}

async function init() {
  await forAWhile([readDevice(), readNetwork(), checkSensor()]);
  store.dispatch(AppStartupAction.initDone());
}

/** How the server laid out the home tab when it was last asked. */
function lastLayout() {
  const layouts = getAppModuleConfiguration(state())?.navBars?.[0]?.layouts;
  return Array.isArray(layouts) ? layouts : undefined;
}

/** The built-in configuration, with the home tab as it was last. */
function knownConfiguration(layouts = lastLayout()): ModuleConfiguration {
  const [home, ...others] = defaultModuleConfiguration.navBars;
  if (!home || !layouts) return defaultModuleConfiguration;
  return { ...defaultModuleConfiguration, navBars: [{ ...home, layouts }, ...others] };
}

async function getConfig() {
  const opensHome = isMember() || !defaultModuleConfiguration.auth.requiredLogin;
  const needsLayout = opensHome && !lastLayout();
  const configs = knownConfiguration();
  store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
  restorePushToken();
  const answers = [getConfigurableHomeScreen, getTenantConfiguration].map(take);
  if (needsLayout) await forAWhile(answers);
  store.dispatch(AppStartupAction.getConfigDone());
}

// A session that is over, or without its token, was ended before the first frame.
function tryAuth() {
  store.dispatch(isMember() ? AppStartupAction.tryAuthDone() : AppStartupAction.loadDataDone());
}

function loadData() {
  runAll('whileSignedIn');
  store.dispatch(AppStartupAction.loadDataDone());
}

const steps: Partial<Record<StartupStatus, () => unknown>> = {
  MOUNT: init,
  INIT_DONE: getConfig,
  GET_CONFIG_DONE: tryAuth,
  TRY_AUTH_DONE: loadData,
  LOAD_DATA_DONE: () => store.dispatch(AppStartupAction.loadUIDone()),
  LOAD_UI_DONE: () => store.dispatch(AppStartupAction.ready()),
};

const statusOf = (root: unknown) => getAppStartupStatus(root as RootState);

/** Every step of the start begins when the one before has said that it is done. */
export function appStartupCasesFunction() {
  startTask({
    predicate: (action, now, before) =>
      AppStartupAction.mount.match(action) || statusOf(now) !== statusOf(before),
    effect: (_action, { getState }) => steps[statusOf(getState())]?.() as void,
  });
  startTask({ actionCreator: loginSuccessAction, effect: () => runAll('whileSignedIn') });
}
