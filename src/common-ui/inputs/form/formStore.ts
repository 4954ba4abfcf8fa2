import isDeepEqual from 'fast-deep-equal';
import { keyboard } from '@/platform/keyboard';
import { observable } from '@/platform/observable';
import { noteTouch } from '../../hooks/useTakesPresses';
import type { Focusable } from '../field';

export type FormErrors<Values> = { [Name in keyof Values]?: string | false };

export type FormOptions<Values> = {
  /**
   * The fields, in the order in which they stand on the screen. What comes later, as from the server, still
   * fills those that were empty and that nobody has changed, and fields that are new join the others.
   */
  initial: Values;
  /**
   * What is wrong with the values: for each such field, the text that tells the member what to do. It may
   * depend on more than the values: a balance that changes judges them again.
   */
  validate?: (values: Values) => FormErrors<Values>;
  /** Runs with valid values only, and once at a time. */
  onSubmit: (values: Values) => unknown;
  /** A try with wrong values, for a form that doesn't say at its fields what is wrong. */
  onInvalid?: (errors: FormErrors<Values>) => void;
  /** The member has changed something, so what was said of it is over. */
  onChange?: () => void;
};

export type FormState<Values> = {
  values: Values;
  errors: FormErrors<Values>;
  /** Fields that the member has left: their errors show. */
  touched: { [Name in keyof Values]?: boolean };
  isSubmitting: boolean;
};

/**
 * Keeps a form's state outside its drawing, so that typing draws only the field that is typed in. `askToSend`
 * has the owner drawn, which then calls `renew` with one try more.
 */
export function formStore<Values extends object>(
  firstOptions: FormOptions<Values>,
  askToSend: () => void,
) {
  type Name = keyof Values;
  let options = firstOptions;
  let refusals: FormErrors<Values> = {};
  const inputs = new Map<Name, Focusable>();
  let isLocked = false;
  let triesMade = 0;

  const errorsOf = (values: Values) => ({ ...options.validate?.(values), ...refusals });
  const fresh = (values: Values): FormState<Values> => ({
    values,
    errors: errorsOf(values),
    touched: {},
    isSubmitting: false,
  });
  const state = observable(fresh(options.initial));
  const change = (part: Partial<FormState<Values>>) => state.set({ ...state.get(), ...part });
  const names = () => Object.keys(state.get().values) as Name[];

  /** To the first of these fields that is on the screen. */
  const goTo = (among: Name[]) => {
    const input = among.map((name) => inputs.get(name)).find(Boolean);
    // A phone does nothing for a field that has the focus already, however far out of sight it is.
    if (input?.isFocused?.()) keyboard.dismiss();
    input?.focus();
    return !!input;
  };

  /** Shows every error and goes to the first, or hands the values over. */
  async function send() {
    const { values } = state.get();
    const errors = errorsOf(values);
    const touched = Object.fromEntries(names().map((name) => [name, true]));
    change({ errors, touched: touched as FormState<Values>['touched'] });
    const wrong = names().filter((name) => errors[name]);
    if (wrong.length) {
      goTo(wrong);
      options.onInvalid?.(errors);
      return;
    }
    // Where there are keys, the member stays in the field.
    if (keyboard.height()) keyboard.dismiss();
    change({ isSubmitting: true });
    try {
      await options.onSubmit(values);
    } finally {
      change({ isSubmitting: false });
      // Once it can be typed in again.
      setTimeout(() => goTo(names().filter((name) => refusals[name])));
    }
  }

  const form = {
    get: state.get,
    subscribe: state.subscribe,

    /** After each drawing of the form's owner: what it knows may have changed. */
    renew(newest: FormOptions<Values>, tries: number) {
      const { initial } = options;
      options = newest;
      const { errors, ...before } = state.get();
      const values = { ...newest.initial, ...before.values };
      for (const name of names())
        if (!values[name] && values[name] === initial[name]) values[name] = newest.initial[name];
      const next = { values, errors: errorsOf(values) };
      if (!isDeepEqual(next, { values: before.values, errors })) change(next);
      if (tries === triesMade) return;
      triesMade = tries;
      // Another press may have come while the first was drawn.
      if (!isLocked && !state.get().isSubmitting) void send();
    },

    set<Given extends Name>(name: Given, value: Values[Given]) {
      const values = { ...state.get().values, [name]: value };
      const { [name]: _answered, ...others } = refusals;
      refusals = others as FormErrors<Values>;
      change({ values, errors: errorsOf(values) });
      options.onChange?.();
    },

    touch(name: Name, isTouched = true) {
      const { values, touched } = state.get();
      change({ touched: { ...touched, [name]: isTouched }, errors: errorsOf(values) });
    },

    /** Says under a field what the server has against it, until the member changes it, and goes there. */
    refuse(name: Name, message: string) {
      refusals = { ...refusals, [name]: message };
      form.touch(name);
      // During a submit nothing can be typed in: its end does it.
      if (!state.get().isSubmitting) setTimeout(() => goTo([name]));
    },

    /**
     * Sends it once all that happened before has been drawn: a busy phone hands over the choice of a card and the
     * press after it at once, and the owner would still pay with the old one.
     */
    submit() {
      if (!state.get().isSubmitting) askToSend();
    },

    reset(values = options.initial) {
      refusals = {};
      state.set(fresh(values));
    },

    /** For a field to be found when the focus should go to it. */
    place(name: Name, input: Focusable | null) {
      if (input) inputs.set(name, input);
      else inputs.delete(name);
    },

    /** While its button can't be pressed, nothing is sent, by the return key either. */
    lock(isNow: boolean) {
      isLocked = isNow;
    },

    isLast: (name: Name) => names().at(-1) === name,

    /**
     * The return key of a keyboard on the screen says "next" until the last field. A real one says "enter",
     * which submits from any.
     */
    onReturn(name: Name) {
      const later = names().slice(names().indexOf(name) + 1);
      if (keyboard.height()) {
        if (goTo(later)) return;
        // Its keys are touched where nothing here hears of it.
        noteTouch();
      }
      form.submit();
    },
  };
  return form;
}

export type Form<Values extends object> = ReturnType<typeof formStore<Values>>;
