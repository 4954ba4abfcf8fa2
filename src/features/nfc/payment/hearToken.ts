import { AppConfig, translate as common } from '@/core';
import { soundReceiver } from '@/platform/sound-receiver';
import { microphoneTexts } from './microphone';

const keys = {
  apiKey: AppConfig.CHIRP_API_KEY,
  appSecret: AppConfig.CHIRP_APP_SECRET,
  appConfig: AppConfig.CHIRP_APP_CONFIG,
};

/** The first token that counts; nothing when it is given up before. The microphone is on no longer. */
export async function hearToken(
  signal: AbortSignal,
  counts: (token: string) => boolean,
): Promise<string | undefined> {
  let stop = () => undefined as void;
  const heard = new Promise<string | undefined>((resolve, reject) => {
    const giveUp = () => resolve(undefined);
    signal.addEventListener('abort', giveUp);
    stop = soundReceiver.listen({
      keys,
      texts: { ...microphoneTexts(), actions: [common('cancel'), common('openSettings')] },
      onHeard: (token) => counts(token) && resolve(token),
      onFailed: reject,
      onCancelled: giveUp,
    });
  });
  return heard.finally(() => stop());
}
