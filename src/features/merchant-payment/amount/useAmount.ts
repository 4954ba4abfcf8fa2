import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { answers, showError } from '@/api';
import { NavigationService } from '@/core';
import { useForm } from '@/common-ui';
import { isSameCard, type CardRecord } from '@/domain/cards/cardRecord';
import { getDefaultVelmoCardState } from '@/domain/cards/paymentSlice';
import { isOffered, usePaymentCards } from '@/domain/cards/usePaymentCards';
import { AccountType } from '@/domain/cards/vocabulary';
import { amountProblem } from '@/domain/paying/amountProblem';
import { verifyPayment } from '@/domain/paying/verifyPayment';
import type { PaymentTarget } from '../target';
import { payMerchant } from '../way';

export type AmountEntry = {
  /** Nothing while the store is still to come. */
  target?: PaymentTarget;
  /** Pays unless another is chosen; else the member's cash card does. */
  card?: CardRecord;
  confirmation: 'paymentConfirm' | 'paymentAtStoreConfirmScreen';
};

const { BANK_CARD, SAVING_CARD } = AccountType;
export const paysMerchants = ({ accountType }: CardRecord) =>
  accountType !== BANK_CARD && accountType !== SAVING_CARD;

/** The amount, the card that is to pay it, and the step to what that comes to. */
export function useAmount({ target, card: given, confirmation }: AmountEntry) {
  const navigation = useNavigation();
  const offered = usePaymentCards();
  const cards = offered.cards.filter(paysMerchants);
  const cashCard = useSelector(getDefaultVelmoCardState);
  const [chosen, chooseCard] = useState(given);
  const wanted = [chosen, cashCard].find((one) => one && isOffered(offered, one));
  // The list knows the balance of today.
  const card = cards.find((one) => isSameCard(one, wanted)) ?? wanted ?? cards[0];

  const form = useForm({
    initial: { amount: '' },
    validate: ({ amount }) => ({ amount: amountProblem(amount, card) }),
    async onSubmit({ amount }) {
      const choices = { card, amount: Number(amount) };
      if (!target || !(await verifyPayment(card, choices.amount))) return;
      const outcome = await payMerchant(target).quote(choices);
      // Who has gone elsewhere meanwhile stays there.
      if (!navigation.isFocused()) return;
      if (outcome.kind === 'accepted')
        return NavigationService.navigate(confirmation, { target, quote: outcome.result });
      // For the next try.
      answers.outdate();
      showError(outcome, { useServerMessage: true });
    },
  });
  return { form, cards, card, chooseCard };
}
