import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { ErrorCodeHandling, showError, statusCodeOf, type Outcome } from '@/api';
import { type AuthRoot, authSelectors, sessionId, useHandedOver } from '@/core';
import { toastDanger, useDisAppear, useForm, useFormState, type Form } from '@/common-ui';
import { CreditCardStatus } from '@/domain/cards/vocabulary';
import { useAreas, useCountries } from '@/domain/countries/useCountries';
import { addCreditCard } from '../addCardCases';
import { addOnce } from '../addOnce';
import { malformed, translate } from '../texts';
import { useBackToWallet } from '../useBackToWallet';
import { isAccepted, noCard, problemsOf, shownCard, type CreditCard } from './creditCard';
import { newCard } from './newCard';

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
  const account = useSelector((root: AuthRoot) => authSelectors.getAccountInformation(root));
  const countries = useCountries();
  const { areasOf, load, isLoading } = useAreas();
  const backToWallet = useBackToWallet();
  useDisAppear(undefined, [addCreditCard]);

  // The member's own country is where the bills most likely go.
  const own = account?.locale?.alpha2Code || 'US';
  const isServed = countries.countries.some(({ alpha2Code }) => alpha2Code === own);

  function send(card: CreditCard) {
    const stateCode = areasOf(card.country).find(({ name }) => name === card.area)?.alpha2Code;
    return addCreditCard(newCard(card, { stateCode, sessionId: sessionId(), read }));
  }

  function tellAdded(status: unknown) {
    const isReady = status === CreditCardStatus.VERIFIED;
    backToWallet(translate(isReady ? 'verifyCard.verifySuccess' : 'verifyCard.processReviewed'));
  }

  const form: Form<CreditCard> = useForm({
    initial: {
      ...noCard,
      ...shownCard(read?.initCardInformation),
      country: isServed ? own : '',
    },
    validate: problemsOf,
    async onSubmit(card) {
      const { outcome, found } = isAccepted(card)
        ? await addOnce(card.cardNum, () => send(card))
        : { outcome: unknownNetwork };
      if (found) return tellAdded(found.cardStatus);
      if (outcome.kind !== 'accepted') {
        const refusal = refusalAt(outcome);
        return showError(outcome, { onGone: () => refusal && form.refuse(...refusal) });
      }
      if (!outcome.result?.token)
        return toastDanger(translate('otherMessages.errorOtherFailedReason'));
      tellAdded(outcome.result.status);
    },
  });
  const country = useFormState(form, ({ values }) => values.country);
  const areas = areasOf(country);

  const loadAreas = useEffectEvent(load);
  useEffect(() => void loadAreas(country), [country]);
  const suggestArea = useEffectEvent(() => {
    const isThere = areas.some(({ name }) => name === account?.island);
    if (isThere && !form.get().values.area) form.set('area', account?.island ?? '');
  });
  useEffect(() => suggestArea(), [areas]);

  return {
    form,
    countries,
    country,
    areas,
    isLoadingAreas: isLoading,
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
