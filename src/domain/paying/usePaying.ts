import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { answers, changed, type ErrorOptions, type Outcome, showError } from '@/api';
import { withPin } from '@/common-ui';

/** What the server settled for some choices: the choices as it takes them, and what they come to. */
export type Quote<Choices, Figures> = { choices: Choices; figures: Figures };

/** How one kind of payment asks for its figures, and how it moves the money. */
export type PaymentWay<Choices, Figures, Paid> = {
  quote(choices: Choices): Promise<Outcome<Quote<Choices, Figures>>>;
  /** Takes the quote whole, so that what is paid is what was shown. */
  pay(quote: Quote<Choices, Figures>, pin: string): Promise<Outcome<Paid>>;
  /** How a payment that failed is put into words. */
  telling?(quote: Quote<Choices, Figures>): ErrorOptions;
  /** What the member confirms it with: the wallet PIN when left out. */
  confirm?: typeof withPin;
};

type Start<Choices, Figures> = {
  choices: Choices;
  /** What an earlier screen has asked for already. */
  quote?: Quote<Choices, Figures>;
};

type Stand<Choices, Figures> = {
  choices: Choices;
  /** Of exactly these choices, as soon as it is there. */
  quote?: Quote<Choices, Figures>;
  isAsking: boolean;
};

/**
 * Every payment: the member's choices give a quote, the quote that belongs to them can be paid, and
 * paying ends once.
 *
 *   const { choices, figures, choose, pay } = usePaying(topUps, { choices: { card, amount } });
 *   const done = await pay();
 *   if (done) showResult(done);
 */
export function usePaying<Choices extends object, Figures, Paid>(
  way: PaymentWay<Choices, Figures, Paid>,
  start: Start<Choices, Figures>,
) {
  const [stand, setStand] = useState<Stand<Choices, Figures>>({
    choices: start.quote?.choices ?? start.choices,
    quote: start.quote,
    isAsking: !start.quote,
  });
  const [isPaying, setPaying] = useState(false);
  // The newest question. The answer to any older one comes too late.
  const question = useRef(0);
  const isBusy = useRef(false);

  async function quote(choices: Choices, tell = showError) {
    const own = (question.current += 1);
    const outcome = await way.quote(choices);
    if (own !== question.current) return;
    const found = outcome.kind === 'accepted' ? outcome.result : undefined;
    setStand({ choices: found?.choices ?? choices, quote: found, isAsking: false });
    if (found) return;
    // An answer without figures may have been accepted all the same: the next try is to have another.
    answers.outdate();
    tell(outcome, { useServerMessage: true });
  }

  function ask(choices: Choices, tell?: typeof showError) {
    setStand({ choices, isAsking: true });
    void quote(choices, tell);
  }

  const onShown = useEffectEvent(() => void (stand.quote ?? quote(stand.choices)));
  useEffect(() => {
    onShown();
    return () => void (question.current = -1);
  }, []);

  /** Without figures for what is chosen, a press on Pay asks for them and not for the PIN. */
  async function pay() {
    const { quote: shown, isAsking, choices } = stand;
    if (isAsking || isBusy.current) return undefined;
    if (!shown) return void ask(choices);
    isBusy.current = true;
    setPaying(true);
    const { confirm = withPin } = way;
    const outcome = await confirm((pin) => way.pay(shown, pin), way.telling?.(shown));
    isBusy.current = false;
    setPaying(false);
    if (outcome.kind === 'accepted') return { paid: outcome.result, quote: shown };
    if (outcome.kind === 'refused' || outcome.kind === 'unknown') {
      // Balances, prices and discounts may not be what they were.
      changed('getCardList');
      // What the member is reading about the payment stays.
      ask(choices, () => undefined);
    }
    return undefined;
  }

  return {
    choices: stand.choices,
    /** Nothing as long as there are none for the choices. */
    figures: stand.quote?.figures,
    isAsking: stand.isAsking,
    isPaying,
    /** Changes some of the choices. While a payment is under way nothing changes. */
    choose(change: Partial<Choices>) {
      if (!isBusy.current) ask({ ...stand.choices, ...change });
    },
    pay,
  };
}
