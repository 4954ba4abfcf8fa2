import { useEffect, useRef, useState } from 'react';
import { showError } from '@/api';
import {
  authSelectors,
  NavigationService,
  PopupManager,
  store,
  useRouteParams,
  type AuthRoot,
} from '@/core';
import { useIsMounted, useLatest, useWhenInFront } from '@/common-ui';
import type { Login } from '@/domain/identity-server/members/session';
import type { Token } from '@/domain/identity-server/tokens/Token';
import { Biometrics } from '@/features/biometrics/offers';
import { giveUpSession, openSession, openStoredSession } from '@/features/sign-in/offers';
import { backButton } from '@/platform/back';
import { subscribeToLinks } from '@/platform/links';
import type { LoginPageHandle } from '@/platform/login-page';
import { enter } from './enter';
import { readAction } from './pageActions';
import { translate } from './texts';
import { endLogin, forgetLogin, openLoginPage } from './webSignInCases';

const root = () => store.getState<AuthRoot>();

const askForPassword = Biometrics.showBiometricsEnableRequiredPopup;

/** Signs a member in by the identity server's own page, which can also lead elsewhere. */
export function useWebSignIn() {
  const { isSignInBiometric } = useRouteParams<'loginWithSSOScreen'>();
  const [login, setLogin] = useState<Login>();
  const [isShown, setShown] = useState(false);
  const page = useRef<LoginPageHandle>(null);
  const isAsking = useRef(false);
  const isMounted = useIsMounted();
  const whenInFront = useWhenInFront();
  const leave = () => whenInFront(NavigationService.goBack);

  /** Who has left the screen has given the sign-in up. */
  const open: typeof openSession = async (...given) =>
    isMounted() ? openSession(...given) : { kind: 'overtaken' };

  /** With what the last sign-in has left. */
  async function enterAgain(way?: Parameters<typeof openStoredSession>[0]) {
    const stored = await openStoredSession(way);
    if (stored.kind !== 'accepted') return stored;
    return open(stored.result, authSelectors.getUsername(root()));
  }

  function closePage() {
    setLogin(undefined);
    setShown(false);
  }

  async function enterWith(tokens: Token) {
    const entered = isMounted() ? await enter(tokens, open) : undefined;
    if (entered?.kind === 'accepted') return;
    // Who couldn't come in, or has left meanwhile, is asked anew the next time.
    void forgetLogin();
    if (entered && isMounted()) showError(entered, { onGone: leave });
  }

  const start = useLatest(async () => {
    if (isSignInBiometric) {
      const entered = await enterAgain({ authentication: true });
      if (entered.kind !== 'accepted') leave();
      return;
    }
    // Always: the tokens of an earlier login may be those of somebody who has given it up.
    const opened = await openLoginPage();
    if (!isMounted()) return;
    if (opened.kind === 'accepted') setLogin(opened.result);
    else showError(opened, { onGone: leave });
  });

  async function end(address: string) {
    if (!login) return;
    closePage();
    const ended = await endLogin({ login, address });
    if (ended.kind === 'accepted') await enterWith(ended.result);
    else if (isMounted()) showError(ended, { onGone: leave });
  }

  async function enterByBiometrics() {
    if (!authSelectors.enableBiometricForLogin(root())) return askForPassword();
    // The page may ask again meanwhile, or come to its own end.
    if (isAsking.current) return;
    isAsking.current = true;
    const hasPassed = await Biometrics.authentication().catch(askForPassword);
    isAsking.current = !!hasPassed;
    if (!hasPassed || !page.current) return;
    closePage();
    const entered = await enterAgain();
    if (entered.kind === 'accepted' || !isMounted()) return;
    whenInFront(() => {
      NavigationService.replace('signInScreen');
      if (entered.kind !== 'notSent')
        PopupManager.instance?.show({ message: translate('login.loginFailedMessage') });
    });
  }

  function onMessage(message: string) {
    const action = readAction(message);
    if (action === 'signinbiometric') void enterByBiometrics();
    else if (action === 'signup') NavigationService.replace('verifyEmailPhoneScreen');
    else if (action === 'resetpassword') NavigationService.replace('forgotPasswordScreen');
    // The rest of the message may hold a secret.
    else if (action) PopupManager.instance?.show({ title: action.toUpperCase() });
  }

  function fail(error: Error) {
    closePage();
    showError({ kind: 'refused', failure: error }, { onGone: leave });
  }

  const onLink = useLatest((address: string) => void (login?.isEnd(address) && end(address)));

  useEffect(() => void start(), [start]);
  // What the page has opened elsewhere may be where the login ends.
  useEffect(() => subscribeToLinks(onLink), [onLink]);
  useEffect(() => backButton.subscribe(() => !!page.current?.goBack()), []);
  // Who leaves the screen stays signed out.
  useEffect(() => giveUpSession, []);

  return {
    login,
    isShown,
    page,
    onShown: () => setShown(true),
    onEnd: (address: string) => void end(address),
    onError: fail,
    onMessage,
    goBack: () => page.current?.goBack() || leave(),
  };
}
