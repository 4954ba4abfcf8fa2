import { useState } from 'react';
import { type ParamsOf, useRouteParams } from '@/core';
import { MemoInput, useLatest, withCheckedPin } from '@/common-ui';
import { endOf } from '@/domain/cards/PaymentTargetsFlow';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { amountProblem } from '@/domain/paying/amountProblem';
import { endPayment } from '@/domain/paying/endPayment';
import { paidFigure } from '@/domain/paying/figures';
import { cleanMemo } from '@/domain/paying/memo';
import { MoveMoneyScreen } from '@/domain/paying/MoveMoneyScreen';
import { accepted, quoted } from '@/domain/paying/outcomes';
import type { MoveWay } from '@/domain/paying/useMoveMoney';
import { translate } from '../texts';
import { getWithdrawToBankAccountInfoQuery, withdrawToBankAccount } from './bankCases';

const mostInMemo = 200;
const testID = 'withdraw_to_bank_account_screen';

/** Asks the platform to bring money to one of the member's bank accounts. */
export default function WithdrawToBankAccountScreen() {
  const { bankAccount, sourceCard } = useRouteParams<'withdrawToBankAccount'>();
  const { card: source = {}, lack } = useOwnCard(sourceCard);
  const [memo, setMemo] = useState('');
  // By the time that the PIN is entered, also a last key that came together with the press on the button.
  const memoNow = useLatest(() => memo);

  const way: MoveWay<ParamsOf<'withdrawToBankAccountStatusScreen'>> = {
    async quote(choices) {
      const outcome = await getWithdrawToBankAccountInfoQuery({ ...choices, source });
      return outcome.kind === 'accepted' ? quoted(choices, outcome.result) : outcome;
    },
    judge: (amount) => amountProblem(String(amount), source),
    async pay({ choices: { amount }, figures }) {
      const outcome = await withdrawToBankAccount({ amount, source, bankAccount, memo: memoNow() });
      if (outcome.kind !== 'accepted') return outcome;
      const asked = outcome.result;
      return accepted({
        amountValue: paidFigure(asked?.amount, amount),
        feeValue: paidFigure(asked?.fee, figures.fee ?? 0),
        memoValue: asked?.memo ?? undefined,
      });
    },
    // The request itself carries no PIN.
    confirm: (operation, options) =>
      withCheckedPin(operation, { ...options, testID: `${testID}_pin_drawer` }),
    telling: () => ({ card: source, useServerMessage: true }),
  };

  return (
    <MoveMoneyScreen
      way={way}
      source={source}
      ends={{
        top: { ...endOf(source, lack), testID: `${testID}_source_card` },
        bottom: { card: bankAccount, testID: `${testID}_bank_account` },
      }}
      hasFee
      action={translate('home.paymentShortCut.btnWithdraw')}
      onMoved={(moved) => endPayment('withdrawToBankAccountStatusScreen', moved)}
      testIDs={{
        content: `${testID}_content`,
        amount: `${testID}_input`,
        fee: `${testID}_fee`,
        total: `${testID}_grand_total`,
        button: `${testID}_button_withdraw`,
      }}
    >
      {({ isPaying }) => (
        <MemoInput
          value={memo}
          onChangeText={(typed) => setMemo(cleanMemo(typed))}
          maxLength={mostInMemo}
          isCount
          countCharTextInput={memo.length}
          editable={!isPaying}
          label={translate('transfer.memo')}
          placeholder={translate('transfer.yourMessage')}
          testID={`${testID}_memo`}
        />
      )}
    </MoveMoneyScreen>
  );
}
