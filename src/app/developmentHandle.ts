import {
  AppConfig,
  AppConfigurationActions,
  AppCounterActions,
  AppService,
  loginSuccessAction,
  setProfileAction,
  setUsername,
  store,
} from '@/core';
import { extendHandle } from '@/platform/handle';

/** Signs a demo member in without the form. */
async function signIn(email: string) {
  const address = `${AppConfig.GRAPHQL_URL?.replace(/graphql$/, '')}control/session`;
  const answer = await fetch(address, { method: 'POST', body: JSON.stringify({ email }) });
  store.dispatch(setProfileAction(await answer.json()));
  store.dispatch(setUsername({ username: email }));
  store.dispatch(loginSuccessAction());
}

/** What a development build lets tests and people set beside the device itself. */
export function extendDevelopmentHandle() {
  extendHandle({
    signIn,
    requireSignIn(requiredLogin: boolean) {
      const { moduleConfigs } = AppService.instance;
      const configs = { ...moduleConfigs, auth: { requiredLogin } };
      AppService.instance.updateModuleConfigs(configs);
      store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
    },
    setBadges({ messages }: { messages: number }) {
      store.dispatch(AppCounterActions.updateMessageUnread({ messageUnread: messages }));
    },
  });
}
