import { getInlineMessage, type TicketGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { type AccountInfo, PhoneUtils } from '@/core';
import { isValidEmail } from '@/common-ui';
import { ownPhone } from '@/domain/profile/ownPhone';
import type { VisitorField } from '../order';
import { translate } from '../texts';

/** Something that the server wants to know of a buyer. */
export type BuyerField = ResultOf<typeof TicketGQL.GetTicketSettingFieldList>[number];

/** What stands in the form, by the names below. */
export type Answers = Partial<Record<string, string>>;

export const nameOf = ({ id }: BuyerField) => `field ${id}`;
/** Where a phone number is from: several numbers may be asked for. */
export const originOf = (field: BuyerField) => ({
  callingCodes: `callingCodes of ${nameOf(field)}`,
  alpha2Code: `alpha2Code of ${nameOf(field)}`,
});

export const isPhone = ({ titleIndex, type }: BuyerField) =>
  titleIndex === 'PHONE' || type === 'PHONE';

export const maxLengthOf = ({ maxLength }: BuyerField) => Number(maxLength) || undefined;

/** What the profile knows already. */
export function knownAnswers(fields: readonly BuyerField[], account: AccountInfo = {}): Answers {
  const { phoneNumber, callingCodes, alpha2Code } = ownPhone(account);
  const known: Partial<Record<string, string | null>> = {
    FIRST_NAME: account.fname,
    LAST_NAME: account.lname,
    EMAIL: account.email,
    PHONE: phoneNumber,
  };
  const origins = fields.filter(isPhone).flatMap((field) => {
    const names = originOf(field);
    return [
      [names.callingCodes, callingCodes],
      [names.alpha2Code, alpha2Code],
    ];
  });
  // The fields in their order, and last: the return key goes from one to the next.
  const texts = fields.map((field) => [nameOf(field), known[field.titleIndex ?? ''] ?? '']);
  return Object.fromEntries([...origins, ...texts]);
}

/** What is wrong with an answer, if something is. */
export function problemOf(field: BuyerField, answers: Answers): string | undefined {
  const fieldName = translate.any(field.label);
  const text = answers[nameOf(field)]?.trim() ?? '';
  const wrong = () => getInlineMessage('standard002', { fieldName });
  // The buyer's own number is always asked for.
  if (!text)
    return field.require || field.titleIndex === 'PHONE'
      ? getInlineMessage('standard070', { fieldName })
      : undefined;
  if (isPhone(field)) {
    const code = answers[originOf(field).callingCodes];
    const isRight = PhoneUtils.validateFormat(code, text) && PhoneUtils.validateLength(code, text);
    return isRight ? undefined : wrong();
  }
  const maxLength = maxLengthOf(field);
  if (maxLength && text.length > maxLength) return getInlineMessage('standard003', { maxLength });
  return field.titleIndex === 'EMAIL' && !isValidEmail(text) ? wrong() : undefined;
}

/** For the server: a phone number with its calling code, and without the 0 that it replaces. */
export const visitorOf = (fields: readonly BuyerField[], answers: Answers): VisitorField[] =>
  fields.map((field) => {
    const text = answers[nameOf(field)] ?? '';
    const code = answers[originOf(field).callingCodes] ?? '';
    return {
      ticketFieldTypeId: field.id ?? '',
      type: field.type ?? '',
      value: field.type === 'PHONE' && text ? code + text.replace(/^0/, '') : text,
    };
  });
