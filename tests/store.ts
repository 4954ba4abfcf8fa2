import { configureStore } from '@reduxjs/toolkit';
import { rootReducer } from '@/app/state';
import { AppService, PopupManager, type PopupOptions, setStore, taskRunner } from '@/core';

const labelled = ({ confirmButton, cancelButton }: PopupOptions) => ({
  [confirmButton?.text || 'OK']: confirmButton,
  ...(cancelButton && { [cancelButton.text || 'Cancel']: cancelButton }),
});

/** Stands in for the popup host of the application's frame: records what it shows, and presses. */
export const popups = {
  shown: [] as PopupOptions[],
  open: undefined as PopupOptions | undefined,

  show(options: PopupOptions) {
    popups.hide();
    popups.open = options;
    popups.shown.push(options);
    return true;
  },
  hide() {
    const gone = popups.open;
    popups.open = undefined;
    gone?.onGone?.();
  },
  leaveQuestion: () => void (popups.open?.cancelButton && popups.hide()),
  clear: () => popups.hide(),
  press(label: string) {
    const { open } = popups;
    const button = open && labelled(open)[label];
    if (!button) throw new Error(`No button "${label}" in ${JSON.stringify(open?.message)}`);
    button.onPress?.();
    if (!button.isPreventModal && popups.open === open) popups.hide();
  },
};

export const connect = (isConnected: boolean) =>
  AppService.instance.onConnectionChange({
    type: isConnected ? 'wifi' : 'none',
    isConnected,
    isInternetReachable: isConnected,
  });

let current: ReturnType<typeof setUpStore> | undefined;
export const storeNow = () => current ?? setUpStore();

/** A fresh store with every slice of the application, online, signed out and without a popup. */
export function setUpStore() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).prepend(taskRunner.middleware),
    devTools: false,
  });
  setStore(store);
  current = store;
  popups.hide();
  popups.shown = [];
  PopupManager.instance = popups;
  connect(true);
  return store;
}
