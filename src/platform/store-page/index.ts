import settings from 'tenant-settings';
import { applicationId } from 'expo-application';
import { fetchText } from '@/platform/fetch-text';
import { openAddress } from '../links';
import { os } from '../os';

// Apple's store looks in the US unless told where the application is sold.
const country = settings.DEFAULT_ALPHA2CODE ?? 'US';

/** Apple's store names applications by a number of its own, which it tells for a bundle id. */
async function appStorePage(): Promise<string> {
  const answer = await fetchText(
    `https://itunes.apple.com/lookup?bundleId=${applicationId}&country=${country}`,
  );
  const { results } = JSON.parse(await answer.text()) as { results?: { trackViewUrl?: string }[] };
  const page = results?.[0]?.trackViewUrl;
  if (!page) throw new Error('The store has no page of this application.');
  return page;
}

/** Opens the application's page in the phone's store. */
export const openStorePage = async (): Promise<void> =>
  openAddress(
    os() === 'ios'
      ? await appStorePage()
      : `https://play.google.com/store/apps/details?id=${applicationId}`,
  );
