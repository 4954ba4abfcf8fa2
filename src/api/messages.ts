import { AppService, type CommonTexts, type TextValues, translate } from '@/core';

type InlineMessages = CommonTexts['validationMessages'];
type OtherMessages = CommonTexts['otherMessages'];

/** What the server and the forms call a message; its text stands under the same key. */
export type InlineMessageCode = keyof InlineMessages;
type OtherMessageCode = keyof OtherMessages;

const inOwnCurrency = ['ssd001', 'exchangeUSD_CardAdded'] as const;
type InOwnCurrency = (typeof inOwnCurrency)[number];

type Placeholder<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never;
type Missing<Code extends InlineMessageCode> = Exclude<
  Placeholder<InlineMessages[Code]>,
  Code extends InOwnCurrency ? 'currency' : never
>;
type Values<Name extends string> = [Name] extends [never]
  ? [values?: TextValues]
  : [values: Record<Name, string | number>];

/** The text of a message code. One that names a value doesn't compile without it. */
export function getInlineMessage<Code extends InlineMessageCode>(
  code: Code,
  ...[values]: Values<Missing<Code>>
): string {
  const isInOwnCurrency = (inOwnCurrency as readonly string[]).includes(code);
  const currency = isInOwnCurrency && { currency: AppService.instance.currency };
  return translate.any(`validationMessages.${code}`, { ...values, ...currency });
}

export const getOtherMessage = (code: OtherMessageCode, values?: TextValues): string =>
  translate.any(`otherMessages.${code}`, values);
