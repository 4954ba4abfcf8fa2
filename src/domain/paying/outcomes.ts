import type { Outcome } from '@/api';
import { translate } from './texts';

export const accepted = <Result>(result: Result) => ({ kind: 'accepted', result }) as const;

/** For a reason that is told to the member as it stands. */
export const refused = (message: string) => ({ kind: 'refused', failure: { message } }) as const;

/** A total that the server didn't tell is no total of 0. */
export const noTotal: Outcome<never> = {
  kind: 'refused',
  failure: new Error('The payment form has no total'),
};

/** Where the server would take another price than the one that the member agreed to. */
export const priceChanged = refused(translate('payment.errorMessage.priceChanged'));

/** What something comes to that is never free: one of 0 only says that the total isn't known. */
export const quoted = <Choices, Figures extends { total?: number }>(
  choices: Choices,
  figures: Figures,
) => ((figures.total ?? 0) > 0 ? accepted({ choices, figures }) : noTotal);
