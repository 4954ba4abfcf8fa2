import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '@/core';
import { Layer, LightTheme, Loading, useAskerGone, WholeScreen } from '@/common-ui';
import { ScriptPage } from '@/platform/script-page';
import { type CaptchaCheck, report } from './captcha';
import { captchaPage, longestWait, readCaptcha } from './captchaPage';
import { translate } from './texts';

/** A page whose script didn't come gets this long before the next one is tried. */
const untilNextTry = 2_000;
const mostTries = 5;

/**
 * The third version works unseen, and leaves the screen below to the member. The second version may show a
 * task, and a press beside that closes it.
 */
export default function CaptchaSheet({ type, siteKey, asker, onSolved, onFailed }: CaptchaCheck) {
  const isAdvanced = type === 'ADVANCED';
  const [tries, setTries] = useState(1);
  /** What the second version's page says is counted as it says it. */
  const count = (error: string) => isAdvanced && report('troubleError', type, { error });
  function fail(reason: string, error = 'ERR_RECAPTCHA_ERROR_GENERAL') {
    count(error);
    onFailed(new Error(`The captcha (${type}): ${reason}`));
  }
  function cancel() {
    count('CANCEL_V3');
    onSolved();
  }
  useAskerGone(asker, cancel);

  useEffect(() => {
    const address = `siteKey=${siteKey} baseUrl=${AppConfig.RECAPTCHA_BASE_URL}`;
    report('troubleError', type, { action: isAdvanced ? `Verify ${address}` : address });
  }, [type, isAdvanced, siteKey]);

  const giveUpWaiting = useEffectEvent(() => fail('no answer'));
  useEffect(() => {
    if (!isAdvanced) return undefined;
    const timer = setTimeout(() => giveUpWaiting(), longestWait);
    return () => clearTimeout(timer);
  }, [isAdvanced]);

  function hear(message: string) {
    const word = readCaptcha(type, message);
    if (!isAdvanced) {
      const said = word.kind === 'solved' ? 'token' : message;
      report('troubleError', type, { action: `onMessage: event?.nativeEvent?.data=${said}` });
    }
    if (word.kind === 'solved') onSolved(word.token);
    else if (word.kind === 'closed') cancel();
    else if (word.kind === 'failed') fail('failed', word.why);
    else if (word.kind === 'missing') {
      if (tries === mostTries) fail('missing');
      else setTimeout(() => setTries(tries + 1), untilNextTry);
    }
  }

  const page = (
    <ScriptPage
      key={tries}
      title={translate('captcha.title')}
      html={captchaPage(type, siteKey)}
      baseUrl={AppConfig.RECAPTCHA_BASE_URL}
      onMessage={hear}
    />
  );
  return isAdvanced ? (
    <Layer letsThrough>
      <View style={styles.unseen}>{page}</View>
    </Layer>
  ) : (
    <WholeScreen label={translate('captcha.title')} onClose={cancel}>
      <View style={styles.ground}>
        <Loading />
      </View>
      <View style={styles.page}>{page}</View>
    </WholeScreen>
  );
}

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: LightTheme.colors.white60,
  },
  page: { flex: 1 },
  unseen: { flex: 1, opacity: 0 },
});
