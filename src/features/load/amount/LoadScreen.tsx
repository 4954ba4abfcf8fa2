import { appEvents, EventKeys, NavigationService, translate, useRouteParams } from '@/core';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { MoveMoneyScreen } from '@/domain/paying/MoveMoneyScreen';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { OneTimeCode } from '../one-time-code/OneTimeCode';
import { useOneTimeCode } from '../one-time-code/useOneTimeCode';
import { loadCard } from './ways';

/** Loads a card from another card or account of the member's. */
export default function LoadScreen() {
  const { sourceCard, targetCard } = useRouteParams<'loadFromAnotherCard'>();
  const code = useOneTimeCode();
  const target = useOwnCard(targetCard) ?? {};
  return (
    <>
      <MoveMoneyScreen
        way={loadCard(sourceCard, target, code.ask)}
        source={sourceCard}
        ends={{ top: { card: target }, bottom: { card: sourceCard }, pointsUp: true }}
        action={translate('load')}
        onMoved={(loaded) => {
          appEvents.emit(EventKeys.getCardList);
          NavigationService.navigate('paymentStatusNewScreen', {
            ...loaded,
            paymentService: PaymentService.cardLoad,
            statusLabel: StatusLabel.loadSuccess,
          });
        }}
        testID="load_card"
      />
      <OneTimeCode code={code} testID="load_from_another_card" />
    </>
  );
}
