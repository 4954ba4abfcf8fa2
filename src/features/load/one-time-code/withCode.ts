import { moneyInMotion, showError } from '@/api';
import type { withPin } from '@/common-ui';

/** As `withPin`, with a one-time code that was sent to the member's phone. */
export const withCode =
  (ask: () => Promise<string | undefined>): typeof withPin =>
  async (operation, { first, ...options } = {}) => {
    const code = await ask();
    if (!code) return { kind: 'closed' };
    async function load(otpCode: string) {
      const before = await first?.();
      return before && before.kind !== 'accepted' ? before : operation(otpCode);
    }
    // Nobody leaves a load that is under way, and takes it for given up.
    const outcome = await moneyInMotion.track(load(code));
    showError(outcome, options);
    return outcome;
  };
