import { useNavigation } from '@react-navigation/native';
import { NavigationService } from '@/core';
import { toastSuccess } from '@/common-ui';

/** Once a card has been added or verified: the wallet shows it, and says so. */
export function useBackToWallet() {
  const navigation = useNavigation();
  return (message: string) => {
    toastSuccess(message);
    // Who has gone elsewhere meanwhile stays there.
    if (navigation.isFocused()) NavigationService.navigate('WalletTab');
  };
}
