import { NavigationService } from '@/core';
import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { InteractionType } from '@/domain/cards/vocabulary';
import { getUserType } from '../chatCases';
import { translate } from '../texts';

type Partner = { userId?: string; name: string; avatar?: string };

/** The money button: a shop is paid, a friend gets a transfer. Of anybody else nothing is known to do. */
export function useMoney({ userId, name, avatar }: Partner) {
  const id = Number(userId) || 0;
  const { item: userType, getItem } = useItemDetail({
    threadId: `chat/type/${id}`,
    ask: () => getUserType({ id }),
  });
  useAppear(() => {
    if (id > 0 && !userType) getItem(EGetItemsListStatus.BackgroundRefreshing);
  });
  const isShop = userType === 'MERCHANT';
  return {
    label: translate(isShop ? 'chat.messagesList.pay' : 'chat.messagesList.sendMoney'),
    isPossible: isShop || userType === 'CONSUMER',
    open() {
      if (isShop)
        return NavigationService.navigate('paymentAtStoreEnterAmountScreen', { storeId: id });
      return NavigationService.navigate('transferFormScreen', {
        friend: { fkUser: id, plimName: name, imageMedium: avatar },
        interactionType: InteractionType.transfer,
        disabledRecipientPicker: true,
      });
    },
  };
}
