import { NavigationService } from '@/core';
import { toastSuccess, useWhenInFront } from '@/common-ui';

/** Once a card has been added or verified: the wallet shows it, and says so. */
export function useBackToWallet() {
  const whenInFront = useWhenInFront();
  return (message: string) => {
    toastSuccess(message);
    whenInFront(() => NavigationService.navigate('WalletTab'));
  };
}
