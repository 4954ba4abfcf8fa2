import { useEffect, useEffectEvent } from 'react';
import { ErrorCodeHandling, showError, statusCodeOf, type Outcome } from '@/api';
import { sessionId, useHandedOver } from '@/core';
import { toastDanger, useDisAppear, useForm, useFormState, type Form } from '@/common-ui';
import { CreditCardStatus } from '@/domain/cards/vocabulary';
import { addCreditCard } from '../addCardCases';
import { malformed, translate } from '../texts';
import { useBackToWallet } from '../useBackToWallet';
import { isAccepted, noCard, problemsOf, shownCard, type CreditCard } from './creditCard';
import { newCard } from './newCard';
import { useAreas, useCountries } from './useAddresses';

const unknownNetwork = {
  kind: 'refused',
  failure: { statusCode: ErrorCodeHandling.INVALID_CARD_NUMBER },
} as const;

/** What a refusal has to say at a field, once its popup is gone. */
function refusalAt(outcome: Outcome<unknown>): [keyof CreditCard, string] | undefined {
  switch (statusCodeOf(outcome)) {
    case ErrorCodeHandling.INVALID_CARD_NUMBER:
      return ['cardNum', translate('cardInformation.networkNotSupported')];
    case ErrorCodeHandling.CARD_EXISTED:
      return ['cardNum', translate('validationMessages.standard085')];
    case 'invalid_cvv':
    case 'invalid_cvv_code':
      return ['cvv', malformed(translate('cardInformation.titleSecurityCode'))];
    default:
      return undefined;
  }
}

export function useCreditCardInformation() {
  const read = useHandedOver('creditCardInformationScreen');
  const { countries, ownCountry, ownIsland } = useCountries();
  const { found, load } = useAreas();
  const backToWallet = useBackToWallet();
  useDisAppear(undefined, [addCreditCard]);

  const areasOf = (country: string) => (found?.country === country ? found.areas : []);
  function send(card: CreditCard) {
    const stateCode = areasOf(card.country).find(({ name }) => name === card.area)?.alpha2Code;
    return addCreditCard(newCard(card, { stateCode, sessionId: sessionId(), read }));
  }

  const form: Form<CreditCard> = useForm({
    initial: {
      ...noCard,
      ...shownCard(read?.initCardInformation),
      country: ownCountry,
    },
    validate: problemsOf,
    async onSubmit(card) {
      const outcome = isAccepted(card) ? await send(card) : unknownNetwork;
      if (outcome.kind !== 'accepted') {
        const refusal = refusalAt(outcome);
        return showError(outcome, { onGone: () => refusal && form.refuse(...refusal) });
      }
      if (!outcome.result?.token)
        return toastDanger(translate('otherMessages.errorOtherFailedReason'));
      const isReady = outcome.result.status === CreditCardStatus.VERIFIED;
      backToWallet(translate(isReady ? 'verifyCard.verifySuccess' : 'verifyCard.processReviewed'));
    },
  });
  const country = useFormState(form, ({ values }) => values.country);
  const areas = areasOf(country);

  const loadAreas = useEffectEvent(load);
  useEffect(() => void loadAreas(country), [country]);
  const suggestArea = useEffectEvent(() => {
    const isThere = areas.some(({ name }) => name === ownIsland);
    if (isThere && !form.get().values.area) form.set('area', ownIsland);
  });
  useEffect(() => suggestArea(), [found, country]);

  return {
    form,
    countries,
    country,
    areas,
    /** An address elsewhere is another one. */
    chooseCountry(chosen: string) {
      if (chosen === country) return;
      form.set('country', chosen);
      form.set('area', '');
      form.set('zipCode', '');
    },
    /** Asks again where the areas haven't come. */
    reloadAreas: () => void load(country),
  };
}
