import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getInlineMessage, showError, type Outcome } from '@/api';
import {
  appEvents,
  AppService,
  authSelectors,
  EventKeys,
  setAutoRequestBiometric,
  setAutoRequestBiometricOnExpiredSession,
  setForceRequestBiometric,
  store,
  type AuthRoot,
} from '@/core';
import { type Form, useIsMounted, useLatest } from '@/common-ui';
import { Biometrics } from '@/features/biometrics/offers';
import { openStoredSession } from './biometricSignIn';
import { openSession } from './openSession';
import { reasonOf } from './reasonOf';
import type { Credentials, Say } from './useSignIn';

/** The platform no longer takes the stored sign-in. */
const storedSignInIsOver = '1111016';

const root = () => store.getState<AuthRoot>();

const askForPassword = Biometrics.showBiometricsEnableRequiredPopup;

/** Tells why the stored sign-in didn't do. In most cases the way on is the password. */
function explain(refusal: Extract<Outcome<unknown>, { kind: 'refused' }>, say: Say) {
  const { failure } = refusal;
  if (!('statusCode' in failure) || !failure.statusCode) askForPassword();
  else if (failure.statusCode === storedSignInIsOver)
    say(failure.message || getInlineMessage('standard110'), true);
  else showError(refusal);
}

/** Signs in with the member's face or finger, when asked to and in three cases by itself. */
export function useBiometricSignIn(
  form: Form<Credentials>,
  say: Say,
  explainMissingSensor = askForPassword,
) {
  const [isRunning, setRunning] = useState(false);
  const isStarted = useRef(false);
  const isMounted = useIsMounted();

  async function signIn() {
    if (!authSelectors.enableBiometricForLogin(root())) return askForPassword();
    const hasPassed = await Biometrics.authentication();
    // The member may have gone on with the password meanwhile.
    if (!hasPassed || !isMounted() || form.get().isSubmitting) return;
    setRunning(true);
    say('');
    const email = authSelectors.getUsername(root());
    form.set('email', email);
    const stored = await openStoredSession();
    // As with a password: who has left the screen has given it up.
    if (!isMounted()) return;
    if (stored.kind === 'refused') return explain(stored, say);
    const last = stored.kind === 'accepted' ? await openSession(stored.result, email) : stored;
    say(reasonOf(last, getInlineMessage('standard049')));
  }

  const start = useLatest(async () => {
    if (isStarted.current || form.get().isSubmitting) return;
    isStarted.current = true;
    try {
      await signIn();
    } catch {
      if (!isMounted()) return;
      if (Biometrics.hasSupportBiometric) askForPassword();
      else explainMissingSensor();
    } finally {
      isStarted.current = false;
      setRunning(false);
    }
  });

  useAutomaticStarts(start);
  return { start, isRunning };
}

function useAutomaticStarts(start: () => Promise<void>) {
  const isFocused = useIsFocused();
  const isForced = useSelector(authSelectors.getForceRequestBiometric);
  const isWanted = () =>
    AppService.instance.moduleConfigs.auth.requiredLogin &&
    authSelectors.enableBiometricForLogin(root());

  // After a cold start once, and after a session that ran out.
  const offer = useLatest(() => {
    const state = root();
    const isDue =
      authSelectors.getAutoRequestBiometric(state) ||
      authSelectors.getAutoRequestBiometricOnExpiredSession(state);
    if (!isFocused || !isDue || !isWanted()) return;
    store.dispatch(setAutoRequestBiometric({ autoRequestBiometric: false }));
    store.dispatch(
      setAutoRequestBiometricOnExpiredSession({ autoRequestBiometricOnExpiredSession: false }),
    );
    void start();
  });
  useEffect(() => {
    offer();
    const resumed = appEvents.addListener(EventKeys.handleAutoBiometricOnResume, offer);
    return () => resumed.remove();
  }, [offer]);

  // After a pressed notification, also where nobody must sign in.
  useEffect(() => {
    if (!isForced) return;
    store.dispatch(setForceRequestBiometric({ forceRequestBiometric: false }));
    if (isFocused && authSelectors.enableBiometricForLogin(root())) void start();
  }, [isForced, isFocused, start]);
}
