import { useEffect, useEffectEvent } from 'react';

type Payment = {
  choices: { points?: number; pointRate?: number };
  choose(change: { pointRate: number }): void;
};

/** Has chosen points take off what they are worth by now, not what they were worth when they were chosen. */
export function usePresentRate(rate: number, { choices, choose }: Payment) {
  const follow = useEffectEvent(() => {
    if (choices.points && choices.pointRate !== rate) choose({ pointRate: rate });
  });
  useEffect(() => follow(), [rate]);
}
