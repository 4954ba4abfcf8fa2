import { PopupManager, type PopupOptions } from './PopupManager';

/**
 * Runs something once the member has confirmed it, and gives nothing where they haven't. The popup stays,
 * busy, until it has ended, and is gone before its caller hears how.
 */
export const confirmAndRun = <Result>(options: PopupOptions, run: () => Promise<Result>) =>
  new Promise<Result | undefined>((resolve, reject) => {
    let isOpen = true;
    let isConfirmed = false;

    async function carryOut() {
      isConfirmed = true;
      try {
        return await run();
      } finally {
        // Another popup may stand in its place by now.
        if (isOpen) PopupManager.instance?.hide();
      }
    }
    PopupManager.instance?.show({
      ...options,
      confirmButton: {
        ...options.confirmButton,
        loading: true,
        isPreventModal: true,
        onPress: () => void carryOut().then(resolve, reject),
      },
      onGone() {
        isOpen = false;
        if (!isConfirmed) resolve(undefined);
      },
    });
  });
