import { getInlineMessage } from '@/api';
import { type TextKey, translate } from '../texts';

export const MIN_LENGTH_PASSWORD = 8;
export const MAX_LENGTH_PASSWORD = 19;
export const CAPITAL_REGEX = /[A-Z]/;
export const LOWERCASE_REGEX = /[a-z]/;
export const ONLY_NUMBER_REGEX = /[0-9]/;
export const SPECIAL_CHAR_REGEX = /[~¿¡!#$%^&*€£+÷=\-[\]';,/{}()|:<>?._@`\\"]/;

/** Lets a phone propose a password that will pass. */
export const passwordProposal =
  'minlength: 8; maxlength: 19; required: upper; required: lower; required: digit; required: [!#$%&*+=?@_-];';

export type PasswordRule =
  | 'notEmpty'
  | 'minLength'
  | 'maxLength'
  | 'capital'
  | 'lowercase'
  | 'number'
  | 'specialChar'
  | 'matchValue'
  | 'matchValueCaseNewPassword'
  | 'oldValue'
  | 'custom';
type PasswordMessages = { [Rule in PasswordRule]?: string };

/** What a new password has to be, in the order in which it's told. */
export const newPasswordRules: PasswordRule[] = [
  'notEmpty',
  'minLength',
  'maxLength',
  'capital',
  'lowercase',
  'specialChar',
  'number',
];

export type PasswordCheck = {
  value?: string;
  rules?: PasswordRule[];
  messages?: PasswordMessages;
  minLength?: number;
  maxLength?: number;
  specialChar?: RegExp;
  /** What the value has to equal. */
  matchValue?: string;
  /** What the value may not equal. */
  oldValue?: string;
  /** Makes the rule "custom" fail: something outside the field is wrong with it. */
  showCustomMessage?: boolean;
};

export function defaultMessageErrors(): Required<PasswordMessages> {
  const form = getInlineMessage('standard102', { minLength: MIN_LENGTH_PASSWORD });
  return {
    notEmpty: getInlineMessage('standard001', { fieldName: translate('inputs.password') }),
    minLength: form,
    maxLength: form,
    capital: form,
    lowercase: form,
    number: form,
    specialChar: form,
    matchValue: getInlineMessage('standard032'),
    matchValueCaseNewPassword: getInlineMessage('standard018'),
    oldValue: getInlineMessage('standard061'),
    custom: getInlineMessage('standard007'),
  };
}

/** Within a sheet each rule has words of its own. */
export function messagesInSheet(): PasswordMessages {
  const form = getInlineMessage('standard019', { minLength: MIN_LENGTH_PASSWORD });
  return {
    ...defaultMessageErrors(),
    minLength: getInlineMessage('standard004', { minLength: MIN_LENGTH_PASSWORD }),
    maxLength: getInlineMessage('standard003', { maxLength: MAX_LENGTH_PASSWORD }),
    capital: form,
    lowercase: form,
    number: form,
    specialChar: form,
    matchValue: getInlineMessage('standard018'),
  };
}

// A pattern with the flag "g" or "y" would go on where its last test ended.
const has = (text: string, pattern: RegExp) => text.search(pattern) >= 0;

function fails(rule: PasswordRule, check: PasswordCheck): boolean {
  const { value = '', matchValue, oldValue } = check;
  if (rule === 'notEmpty') return !value;
  if (rule === 'custom') return !!check.showCustomMessage;
  if (!value) return false;
  switch (rule) {
    case 'minLength':
      return value.length < (check.minLength ?? MIN_LENGTH_PASSWORD);
    case 'maxLength':
      return value.length > (check.maxLength ?? MAX_LENGTH_PASSWORD);
    case 'capital':
      return !has(value, CAPITAL_REGEX);
    case 'lowercase':
      return !has(value, LOWERCASE_REGEX);
    case 'number':
      return !has(value, ONLY_NUMBER_REGEX);
    case 'specialChar':
      return !has(value, check.specialChar ?? SPECIAL_CHAR_REGEX);
    case 'matchValue':
    case 'matchValueCaseNewPassword':
      return value !== matchValue;
    case 'oldValue':
      return value === oldValue;
    default:
      return false;
  }
}

/**
 * The message of the first rule that the value fails. A rule whose message is empty counts as passed and
 * ends the walk: a screen switches its check off that way.
 */
export function firstFailure(check: PasswordCheck): string {
  const { rules = [], messages = defaultMessageErrors() } = check;
  const failing = rules.find((rule) => fails(rule, check));
  return (failing && messages[failing]) ?? '';
}

/** Refuses a rule that lacks what it compares with: a mistake of the screen, not of the member. */
export function assertRules(check: PasswordCheck) {
  const { rules = [], minLength = MIN_LENGTH_PASSWORD, maxLength = MAX_LENGTH_PASSWORD } = check;
  const lacks: [PasswordRule, boolean, string][] = [
    ['minLength', minLength <= 0, 'a "minLength" more than 0'],
    ['maxLength', maxLength <= 0, 'a "maxLength" more than 0'],
    ['specialChar', check.specialChar?.source === '(?:)', 'a "specialChar" property'],
    ['matchValue', !check.matchValue, 'a "matchValue" property'],
    ['matchValueCaseNewPassword', !check.matchValue, 'a "matchValueCaseNewPassword" property'],
    ['oldValue', !check.oldValue, 'a "oldValue" property'],
  ];
  const lack = lacks.find(([rule, isLacking]) => isLacking && rules.includes(rule));
  if (lack) throw new Error(`Must provide ${lack[2]}.`);
}

/** What a member reads while choosing a password, its length first; each is ticked as soon as its rules hold. */
export const passwordDemands = [
  { text: 'inputs.demands.length', rules: ['notEmpty', 'minLength', 'maxLength'] },
  { text: 'inputs.demands.capital', rules: ['notEmpty', 'capital'] },
  { text: 'inputs.demands.lowercase', rules: ['notEmpty', 'lowercase'] },
  { text: 'inputs.demands.number', rules: ['notEmpty', 'number'] },
  { text: 'inputs.demands.specialChar', rules: ['notEmpty', 'specialChar'] },
] as const satisfies { text: TextKey; rules: PasswordRule[] }[];

export const isMet = ({ rules }: (typeof passwordDemands)[number], value: string) =>
  !rules.some((rule) => fails(rule, { value }));

/** What is wrong with a new password, for a form's `validate`. */
export const newPasswordProblem = (value: string) =>
  firstFailure({ value, rules: newPasswordRules }) || undefined;
