import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { showError, statusCodeOf } from '@/api';
import { NavigationService, store } from '@/core';
import { useForm, useFormState } from '@/common-ui';
import type { Biller } from './bill';
import type { Lookup } from './lookup';

/** A number that is typed, and what is owed under it. */
export function useLookup(lookup: Lookup, biller: Biller) {
  const { known, takeOver, isWhole = Boolean, required, remember, find, wrong } = lookup;
  const navigation = useNavigation();
  const form = useForm({
    initial: { number: useSelector(known) ?? '' },
    validate: ({ number }) => ({ number: !isWhole(number) && required }),
    async onSubmit({ number }) {
      const outcome = await find(number, biller, () => store.dispatch(remember(number)));
      // Who has gone elsewhere meanwhile stays there.
      if (!navigation.isFocused()) return;
      if (outcome.kind === 'accepted')
        return NavigationService.navigate(outcome.result.opens, outcome.result.params);
      const message = outcome.kind === 'refused' && wrong(statusCodeOf(outcome));
      if (message) form.refuse('number', message);
      else showError(outcome, { useServerMessage: true });
    },
  });
  const takeOverOnce = useEffectEvent(() => void takeOver?.(biller.norvaneId ?? -1));
  useEffect(() => takeOverOnce(), []);
  const isReady = useFormState(form, ({ values }) => isWhole(values.number));
  return { form, isWaiting: !required && !isReady };
}
