import { useRouteParams } from '@/core';
import { isCreditCard } from '@/domain/cards/cardRecord';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { OneTimeCode } from '../one-time-code/OneTimeCode';
import { useOneTimeCode } from '../one-time-code/useOneTimeCode';
import { LoadAmount } from './LoadAmount';
import { loadCard } from './ways';

/** Loads a card from another card or account of the member's. */
export default function LoadScreen() {
  const { sourceCard, targetCard } = useRouteParams<'loadFromAnotherCard'>();
  const code = useOneTimeCode();
  const { card: source = sourceCard } = useOwnCard(sourceCard);
  const { card: target = {}, lack } = useOwnCard(targetCard);
  return (
    <>
      <LoadAmount
        way={loadCard(source, target, code.ask)}
        source={source}
        target={target}
        lack={lack}
        buttonTestID={
          isCreditCard(source) ? 'load_from_credit_card_button' : 'load_from_another_card_button'
        }
      />
      <OneTimeCode code={code} testID="load_from_another_card" />
    </>
  );
}
