import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getInlineMessage } from '@/api';
import { authSelectors, convertToNumberSafely, NavigationService, useRouteParams } from '@/core';
import { useItemsList, useForm } from '@/common-ui';
import {
  callingCode,
  isPhoneNumber,
  isPlan,
  nationalNumber,
  ownNumber,
  priceOf,
  type TopUp,
} from './topUp';
import {
  getMobilePlanTopUpSuggestion,
  getPhoneMinuteTopUpSuggestions,
  getServiceProviders,
  type PhoneServiceProvider,
  PhoneServiceType,
} from './topUpCases';
import { translate } from './texts';

/** The one record, as a list of it. */
async function askSuggestions({ phoneServiceType }: Pick<TopUp, 'phoneServiceType'>) {
  const ask = isPlan({ phoneServiceType })
    ? getMobilePlanTopUpSuggestion
    : getPhoneMinuteTopUpSuggestions;
  const outcome = await ask({ phoneLimit: 2 });
  return outcome.kind === 'accepted' ? { ...outcome, result: [outcome.result] } : outcome;
}

/** What is wrong with an amount for a provider. A bound of 0 is none. */
function amountProblem(typed: string | null, provider: PhoneServiceProvider | undefined): string {
  const amount = Number(typed);
  const { min, max } = provider?.constraints?.topUpAmountRange ?? {};
  const [least, most] = [min, max].map(convertToNumberSafely);
  if (!(amount > 0))
    return getInlineMessage('standard001', { fieldName: translate('phoneTopUp.prepaid.amount') });
  if (least && amount < least) return getInlineMessage('standard006', { minValue: priceOf(least) });
  return most && amount > most ? getInlineMessage('standard005', { maxValue: priceOf(most) }) : '';
}

function phoneProblem(phone: string): string {
  const fieldName = translate('phoneTopUp.prepaid.phoneNumber');
  if (!phone.trim()) return getInlineMessage('standard001', { fieldName });
  return isPhoneNumber(phone) ? '' : getInlineMessage('standard002', { fieldName });
}

/** Whose phone gets what, and from which provider. */
export function usePrepaidPhoneTopup() {
  const { phoneServiceType = PhoneServiceType.PHONE_TOP_UP } =
    useRouteParams<'prepaidPhoneTopupScreen'>();
  const kind = { phoneServiceType };
  const providers = useItemsList({
    ask: (asked: typeof kind) =>
      getServiceProviders({ serviceProductCategory: asked.phoneServiceType }),
    filters: kind,
  });
  // Without them everything can be typed.
  const suggestions = useItemsList({ ask: askSuggestions, filters: kind, tell: () => undefined });
  const [chosen, setChosen] = useState<PhoneServiceProvider>();
  const provider = chosen ?? providers.items[0];
  const own = ownNumber(useSelector(authSelectors.getAccountInformation));

  const form = useForm<{ phone: string; amount: string | null }>({
    initial: { phone: '', amount: '' },
    validate: ({ phone, amount }) => ({
      phone: phoneProblem(phone),
      amount: !isPlan(kind) && amountProblem(amount, provider),
    }),
    onSubmit({ phone, amount }) {
      // A press before the providers are there asks for them once more.
      if (!provider) return providers.reload();
      const topUp: TopUp = {
        phoneServiceType,
        provider,
        phone: callingCode + nationalNumber(phone),
        amount: Number(amount),
      };
      if (isPlan(kind)) NavigationService.navigate('selectPhonePlanScreen', { topUp });
      else NavigationService.navigate('phoneTopUpConfirmationScreen', topUp);
    },
  });

  // Whoever has chosen "Me", and typed nothing, means the number of now, also where that is told only then.
  const chosenOwn = useRef<string>(undefined);
  const follow = useEffectEvent(() => {
    if (!chosenOwn.current || form.get().values.phone !== chosenOwn.current) return;
    chosenOwn.current = own;
    form.set('phone', own);
  });
  useEffect(() => follow(), [own]);

  const [suggestion] = suggestions.items;
  return {
    kind,
    form,
    providers,
    provider,
    chooseProvider: setChosen,
    isWaiting: suggestions.isWaiting,
    choosePhone({ number, isOwn }: { number: string; isOwn?: boolean }) {
      chosenOwn.current = isOwn ? number : undefined;
      form.set('phone', number);
    },
    phones: [
      { text: translate('phoneTopUp.prepaid.me'), number: own, isOwn: true },
      ...(suggestion?.phoneNumbers ?? []).map((number) => ({
        text: number ?? '',
        number: nationalNumber(number ?? ''),
      })),
    ]
      // Only what can be topped up is offered: somebody's phone may be another country's.
      .filter(({ number }) => isPhoneNumber(number)),
    amounts: suggestion?.topUpAmounts?.values ?? [],
  };
}
