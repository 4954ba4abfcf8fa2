import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { NavigationService } from '@/core';
import { EGetItemsListStatus, useItemDetail } from '@/common-ui';
import { InteractionType } from '@/domain/cards/vocabulary';
import { getUserType } from '../chatCases';
import { translate } from '../texts';
import { type Partner, payeeOf } from './payee';

/** The money button: a shop is paid, a friend gets a transfer. Of anybody else nothing is known to do. */
export function useMoney(partner: Partner) {
  const id = Number(partner.userId) || 0;
  const navigation = useNavigation();
  const [isAsking, setAsking] = useState(false);
  const { item: userType, getItem } = useItemDetail({
    threadId: `chat/type/${id}`,
    ask: () => getUserType({ id }),
  });
  const ask = useEffectEvent(() => {
    if (id > 0 && !userType) getItem(EGetItemsListStatus.BackgroundRefreshing);
  });
  // A chat that was pushed may be open before it is known who takes part.
  useEffect(() => ask(), [id]);
  const isShop = userType === 'MERCHANT';

  async function transfer() {
    setAsking(true);
    const friend = await payeeOf(partner);
    setAsking(false);
    if (!friend || !navigation.isFocused()) return;
    NavigationService.navigate('transferFormScreen', {
      friend,
      interactionType: InteractionType.transfer,
      disabledRecipientPicker: true,
    });
  }
  return {
    label: translate(isShop ? 'chat.messagesList.pay' : 'chat.messagesList.sendMoney'),
    isPossible: isShop || userType === 'CONSUMER',
    isAsking,
    open() {
      if (isShop) NavigationService.navigate('paymentAtStoreEnterAmountScreen', { storeId: id });
      else void transfer();
    },
  };
}
