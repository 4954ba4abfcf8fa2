import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

// Asked for at load: later, the system may have taken the splash screen away already.
void preventAutoHideAsync().catch(() => undefined);

/** The splash screen stays until this is called. */
export function hideSplash(): Promise<void> {
  // On Android 12 and 13 the library stops taking it away once the member has left during the start. This makes
  // it do so again, at once: leaving while it fades would end the application there.
  setOptions({ duration: 0 });
  return hideAsync();
}
