import {
  AppConfig,
  AppConfigurationActions,
  AppCounterActions,
  AppService,
  authSelectors,
  handOver,
  loginSuccessAction,
  NavigationService,
  setProfileAction,
  setUsername,
  store,
} from '@/core';
import { extendHandle } from '@/platform/handle';
import { push } from '@/platform/push';
import type { RootState } from './state';

const controls = `${AppConfig.GRAPHQL_URL?.replace(/graphql$/, '')}control/`;

async function steerSandbox(control: string, body: object) {
  const answer = await fetch(controls + control, { method: 'POST', body: JSON.stringify(body) });
  if (!answer.ok) throw new Error(await answer.text());
  return answer.json();
}

/** Signs a demo member in without the form. */
async function signIn(email: string) {
  const deviceToken = await push.token();
  store.dispatch(setProfileAction(await steerSandbox('session', { email, deviceToken })));
  store.dispatch(setUsername({ username: email }));
  store.dispatch(loginSuccessAction());
}

/** Somebody in the sandbox's world does something about the member who is signed in. */
const toMember = (change: object) =>
  steerSandbox('member', {
    email: authSelectors.getAccountInformation(store.getState<RootState>())?.email,
    ...change,
  });

/** What the sandbox pushes to this device arrives like any push message. */
async function hearSandbox() {
  if (!globalThis.EventSource) return;
  const messages = new EventSource(`${controls}pushes?device=${await push.token()}`);
  messages.onmessage = ({ data }) => globalThis.device?.push(JSON.parse(data));
}

/** What a development build lets tests and people set beside the device itself. */
export function extendDevelopmentHandle() {
  void hearSandbox();
  extendHandle({
    signIn,
    /** A cashier takes the payment code that the member shows. */
    payAtTill: (amount: number) => toMember({ payAtTill: { amount } }),
    /** The member's documents have been looked at: "APPROVED_VERIFIED" or "REJECTED". */
    judgeIdentity: (judgeIdentity: string) => toMember({ judgeIdentity }),
    /** Opens a route with its parameters. */
    open: NavigationService.navigate,
    openAsGuest: NavigationService.navigateWithoutAuthentication,
    handOver,
    /** From now on, what is drawn has the names that members hear, in place of test identifiers. */
    speakAsInProduction: () => void Object.assign(AppConfig, { ENV: 'production' }),
    requireSignIn(requiredLogin: boolean) {
      const { moduleConfigs } = AppService.instance;
      const configs = { ...moduleConfigs, auth: { requiredLogin } };
      store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
    },
    setBadges({ messages }: { messages: number }) {
      store.dispatch(AppCounterActions.updateMessageUnread({ messageUnread: messages }));
    },
  });
}
