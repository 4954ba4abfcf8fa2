import { requireOptionalNativeModule } from 'expo';

type WebPageData = { clear(): Promise<void> };

/** Forgets what embedded pages have stored, their sign-ins among it. */
export async function clearWebViewCache(): Promise<void> {
  await requireOptionalNativeModule<WebPageData>('WebPageData')?.clear();
}
