import { showError } from '@/api';
import type { withPin } from '@/common-ui';

/** As `withPin`, with a one-time code that was sent to the member's phone. */
export const withCode =
  (ask: () => Promise<string | undefined>): typeof withPin =>
  async (operation, options) => {
    const code = await ask();
    if (!code) return { kind: 'closed' };
    const outcome = await operation(code);
    showError(outcome, options);
    return outcome;
  };
