import { defineCase, type Outcome, SecurityGQL } from '@/api';
import { analyticsMixPanelKeyEvent, screenInFront, serviceName, trackEvent } from '@/core';
import { observable } from '@/platform/observable';
import type { CaptchaType } from './captchaPage';

/** Counts what becomes of the checks. No token gets there. */
export const report = (
  event: 'action' | 'troubleError',
  type: CaptchaType,
  about: { action: string } | { error: string },
) =>
  trackEvent(analyticsMixPanelKeyEvent[event], {
    name: type === 'ADVANCED' ? serviceName.recaptchaV3 : serviceName.recaptchaV2,
    ...about,
  });

export type CaptchaCheck = {
  type: CaptchaType;
  siteKey: string;
  /** The screen that was in front. */
  asker?: string;
  /** Nothing when the member gave it up. */
  onSolved: (token?: string) => void;
  onFailed: (error: Error) => void;
};

/** The one that is drawn above the screens. */
export const runningCheck = observable<CaptchaCheck | undefined>(undefined);

type SiteKeys = { readonly [Key in 'simpleSiteKey' | 'advancedSiteKey']?: string | null };
let siteKeys: SiteKeys = {};

const getSiteKeys = defineCase('recaptchaState/getRecaptchaConfig', SecurityGQL.GetCaptchaSiteKey, {
  isBackground: true,
  isCheckSessionLogin: false,
  counts: 'first',
  applies: (result) => void (siteKeys = result ?? {}),
});

/** Asked for beside the start, and again by the first who misses them. */
export const loadSiteKeys = async () =>
  siteKeys.simpleSiteKey && siteKeys.advancedSiteKey ? undefined : getSiteKeys();

async function check({ type }: { type: CaptchaType }): Promise<string | undefined> {
  const asker = screenInFront();
  await loadSiteKeys();
  const siteKey = (type === 'ADVANCED' ? siteKeys.advancedSiteKey : siteKeys.simpleSiteKey) ?? '';
  if (!siteKey) throw new Error(`The captcha (${type}) has no site key`);
  try {
    return await new Promise((onSolved, onFailed) =>
      runningCheck.set({ type, siteKey, asker, onSolved, onFailed }),
    );
  } finally {
    runningCheck.set(undefined);
  }
}

/** Proves that a person asks. Gives no token when that person closes the check. */
export const solveCaptcha: (given: { type: CaptchaType }) => Promise<Outcome<string | undefined>> =
  defineCase('recaptchaState/verify', check, {
    isCheckSessionLogin: false,
    // Whoever asks again has left the screen that asked before.
    counts: 'latest',
  });
