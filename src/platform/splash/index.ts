import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

// Asked for at load: later, the system may have taken the splash screen away already.
void preventAutoHideAsync().catch(() => undefined);

/** The splash screen stays until this is called. */
export function hideSplash(): Promise<void> {
  // What lies below is there already: nobody waits for Android's to fade.
  setOptions({ duration: 0 });
  return hideAsync();
}
