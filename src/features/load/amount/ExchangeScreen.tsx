import { useSelector } from 'react-redux';
import { useRouteParams, unknownFigure } from '@/core';
import { Note, useAppear } from '@/common-ui';
import { refreshCardList } from '@/domain/cards/cardCases';
import { getCardListState } from '@/domain/cards/paymentSlice';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { AccountType } from '@/domain/cards/vocabulary';
import { OrderItemSelect } from '@/domain/paying/OrderItemSelect';
import { translate } from '../texts';
import { LoadAmount } from './LoadAmount';
import { exchange } from './ways';

/** Money goes between the saving card and another one, whose currencies may differ. */
export default function ExchangeScreen() {
  const { sourceCard, targetCard, loadType } = useRouteParams<'loadWithSavingCardScreen'>();
  const isSaving = loadType === 'loadToSavingCard';
  const { card: other = {}, lack } = useOwnCard(isSaving ? sourceCard : targetCard);
  const savingCard =
    useSelector(getCardListState).find(
      ({ accountType }) => accountType === AccountType.SAVING_CARD,
    ) ?? {};
  useAppear(() => savingCard.tokenValue || refreshCardList({}));
  const [source, target] = isSaving ? [other, savingCard] : [savingCard, other];
  return (
    <LoadAmount
      way={exchange(source, target)}
      source={source}
      target={target}
      lack={lack}
      entry={{ currency: target.currency || undefined }}
      paidIn={source.currency}
      buttonTestID="load_from_another_card_button"
    >
      {({ figures, isAsking }) => (
        <>
          <Note testID="load_card_exchange_rate">
            {translate('payment.loadWithSavingCard.exchangeText')}
            {isAsking ? '…' : String(figures?.rate ?? unknownFigure)}
          </Note>
          {figures?.arrives !== undefined && (
            <OrderItemSelect
              title={translate('payment.loadWithPoints.youWillGet')}
              amount={figures.arrives}
              unitCurrency={target.currency ?? undefined}
              hasDecimals
              valueTestID="load_card_you_will_get"
            />
          )}
        </>
      )}
    </LoadAmount>
  );
}
