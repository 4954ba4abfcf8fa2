import { useState } from 'react';
import { convertToNumberSafely, NavigationService, useRouteParams, roundMoney } from '@/core';
import { useForm } from '@/common-ui';
import { AccountType } from '@/domain/cards/vocabulary';
import { limitProblem } from '@/domain/paying/amountProblem';
import type { RecipientRecord } from '@/domain/recipients/recipient';
import { randomUUID } from '@/platform/uuid';
import { translate } from '../texts';
import { readAddress, recipientOf } from '../transfer';

type Entries = { amount: string; recipient?: RecipientRecord; memo: string };

/** How much goes to whom: a member who is chosen, or the address that a code holds. */
export function useTransferForm() {
  const params = useRouteParams<'transferFormScreen'>();
  const { sourceCard, friend, email, disabledRecipientPicker = false } = params;
  const scanned = readAddress(params);
  // One for each press would open two confirmations for a double tap.
  const [id] = useState(randomUUID);
  const form = useForm<Entries>({
    initial: {
      amount: String(scanned?.amount ?? (params.initialAmount || '')),
      recipient: friend && recipientOf(friend, email),
      memo: '',
    },
    validate: ({ amount, recipient }) => ({
      amount: (!amount || (scanned && !Number(amount))) && limitProblem(0),
      recipient:
        !scanned &&
        // Nobody has the number 0, whatever name stands beside it.
        !convertToNumberSafely(recipient?.fkUser) &&
        translate('giftCardInfo.recipient.errorMessage.required'),
    }),
    onSubmit({ amount, recipient = {}, memo }) {
      const receiver = scanned
        ? { address: scanned.address, isTill: scanned.isTill }
        : { recipient };
      const transfer = {
        id,
        amount: roundMoney(Number(amount)),
        memo: memo.trim(),
        receiver,
      };
      NavigationService.navigate('transferConfirmationScreen', { transfer, sourceCard });
    },
  });

  /** A Sand Dollar card can pay whoever shows a code. */
  function scan() {
    const initialAmount = Number(form.get().values.amount);
    NavigationService.replace('scanQRCode', {
      sourceCard,
      onlyTransferToExternal: true,
      initialAmount,
    });
  }
  return {
    form,
    address: scanned?.address,
    isAmountLocked: !!scanned?.amount,
    isRecipientLocked: disabledRecipientPicker,
    scan: sourceCard?.accountType === AccountType.SAND_DOLLAR_CARD ? scan : undefined,
  };
}
