import {
  type ErrorOptions,
  moneyInMotion,
  MoneyUnconfirmed,
  type Outcome,
  showError,
  statusCodeOf,
} from '@/api';
import { INVALID_PIN_CODE, INVALID_PIN_LEGACY } from '@/core';
import { crashReporter } from '@/platform/crash-reporter';
import { tellUnderWay } from './Hold';
import { pinHost } from './host';
import { translate } from './texts';

type Operation<Result> = (pin: string) => Promise<Outcome<Result>>;

/** The member closed the drawer, and nothing was started. */
type Closed = { kind: 'closed' };

type PinOptions = ErrorOptions & {
  /** Has the server check the PIN before the operation starts, for one that carries none itself. */
  isCheckedFirst?: boolean;
  /** What has to be settled with the PIN in hand, and moves nothing yet: who closes the drawer ends it all. */
  first?: () => Promise<Outcome<unknown>>;
  /** Tells the member how the operation ended: of a failure in a popup when left out. What it awaits is awaited. */
  tell?: (outcome: Outcome<unknown>) => unknown;
  /** Of the drawer, where it has a name of its own. */
  testID?: string;
};

const wrongPinCodes: unknown[] = [INVALID_PIN_CODE, INVALID_PIN_LEGACY, 'invalid_pin'];
/** Whether the server refused the PIN itself. */
export const isWrongPin = (outcome: Outcome<unknown>) =>
  outcome.kind === 'refused' && wrongPinCodes.includes(statusCodeOf(outcome));

/** A step that moves no money leaves no doubt about any, though its own answer is lost. */
const withoutFalseDoubt = <Result>(outcome: Outcome<Result>): Outcome<Result> =>
  outcome.kind === 'unknown' && !(outcome.failure instanceof MoneyUnconfirmed)
    ? { ...outcome, kind: 'refused' }
    : outcome;

// An operation that has its PIN runs on until the member knows its end, whatever becomes of the drawer.
let isRunning = false;

/** A use case never fails, so the fault stands around one: what the server said of a payment holds. */
async function endAfter(fault: unknown, before: unknown): Promise<Outcome<never>> {
  crashReporter.recordError(fault);
  const payment = moneyInMotion.newest();
  const outcome = payment === before ? undefined : await payment;
  if (outcome?.kind === 'accepted') return { kind: 'unknown', failure: new MoneyUnconfirmed() };
  return outcome ?? { kind: 'refused', failure: fault as Error };
}

const settle = (first: () => Promise<Outcome<unknown>>) =>
  first().then(withoutFalseDoubt, (fault) => endAfter(fault, moneyInMotion.newest()));

async function run<Result>(operation: Operation<Result>, pin: string): Promise<Outcome<Result>> {
  isRunning = true;
  const before = moneyInMotion.newest();
  try {
    return withoutFalseDoubt(await operation(pin));
  } catch (fault) {
    return await endAfter(fault, before);
  } finally {
    isRunning = false;
  }
}

/**
 * Asks for the wallet PIN and runs an operation with it: the one way to whatever the PIN guards.
 *
 *   const outcome = await withPin((pin) => payBill({ amount, cardToken, walletPin: pin }));
 *   if (outcome.kind === 'accepted') showReceipt(outcome.result);
 *
 * After a wrong PIN the drawer stays open for another try. Every other failure closes it, and the
 * member has been told of it when the outcome comes.
 */
export function withPin<Result>(
  operation: Operation<Result>,
  { isCheckedFirst = false, first, tell, testID, ...options }: PinOptions = {},
): Promise<Outcome<Result> | Closed> {
  const host = pinHost.current;
  if (!host) return Promise.resolve({ kind: 'closed' });
  if (isRunning) {
    tellUnderWay();
    return Promise.resolve({ kind: 'notSent', reason: 'moneyInMotion' });
  }

  return new Promise((resolve) => {
    let isOpen = true;
    let ending: Outcome<Result> | undefined;
    let giveUp = () => undefined as void;

    async function work(pin: string): Promise<'done' | 'wrong'> {
      if (isCheckedFirst) {
        const check = withoutFalseDoubt(await host!.checkPin({ pin }));
        if (!isOpen) return 'done';
        if (isWrongPin(check)) return 'wrong';
        if (check.kind !== 'accepted') {
          showError(check, { ...options, useServerMessage: true });
          ending = check;
          return 'done';
        }
        if (!check.result) return 'wrong';
      }
      const before = first && (await settle(first));
      if (!isOpen) return 'done';
      const isReady = !before || before.kind === 'accepted';
      const outcome = isReady ? await run(operation, pin) : before;
      if (isWrongPin(outcome) && isOpen) return 'wrong';
      ending = outcome;
      // Another operation moves money at this moment, and nothing else has said so.
      if (outcome.kind === 'notSent' && outcome.reason === 'moneyInMotion') tellUnderWay();
      if (isWrongPin(outcome)) {
        const failure = { message: translate('pinDrawer.errMessage') };
        showError({ kind: 'refused', failure }, { useServerMessage: true });
      }
      // Nothing else is paid before the member knows. A fault in telling it doesn't keep the drawer open.
      else {
        isRunning = true;
        await Promise.resolve(outcome)
          .then(tell ?? ((ended) => showError(ended, options)))
          .catch(crashReporter.recordError);
        isRunning = false;
      }
      return 'done';
    }

    host.open({
      testID,
      async take(pin) {
        // The keys still answer while the drawer slides away.
        if (!isOpen) return 'done';
        const givenUp = new Promise<'done'>((release) => (giveUp = () => release('done')));
        const end = await moneyInMotion.track(Promise.race([work(pin), givenUp]));
        // Before, the screen would still hold a caller who leads on from it.
        if (ending) resolve(ending);
        return end;
      },
      onLeft() {
        if (!isOpen) return;
        isOpen = false;
        if (isRunning) return tellUnderWay();
        giveUp();
        resolve(ending ?? { kind: 'closed' });
      },
    });
  });
}

/** The same for an operation that doesn't judge the PIN itself. */
export const withCheckedPin: typeof withPin = (operation, options) =>
  withPin(operation, { ...options, isCheckedFirst: true });

/** The member's PIN, checked, for a screen that goes on with it; nothing when the member gives none. */
export async function enterPin(): Promise<string | undefined> {
  const outcome = await withPin(async (pin) => ({ kind: 'accepted', result: pin }), {
    isCheckedFirst: true,
  });
  return outcome.kind === 'accepted' ? outcome.result : undefined;
}
