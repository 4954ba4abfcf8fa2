import { ErrorCodeHandling, type Outcome, statusCodeOf } from '@/api';
import {
  between,
  detectQRCodeType,
  type ParamsOf,
  type Place,
  QRCodeType,
  SAND_DOLLAR_PATTERN,
  SAND_DOLLAR_ZUDO_PATTERN,
  store,
} from '@/core';
import { getDefaultVelmoCard } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getDefaultVelmoCardState } from '@/domain/cards/paymentSlice';
import { AccountType } from '@/domain/cards/vocabulary';
import { getMerchantInfo, requestPayForTerminal } from '../merchantCases';

type Asked = Readonly<ParamsOf<'scanQRCode'>>;

export type CodeReading =
  | { kind: 'leads'; to: Place }
  /** It pays nobody, or nobody whom the member could pay here. */
  | { kind: 'invalid' }
  /** The code may be right all the same: `showError` has the words for what stood in the way. */
  | { kind: 'failed'; outcome: Outcome<unknown>; isWorthAnotherTry: boolean };

const invalid: CodeReading = { kind: 'invalid' };
const { QRCodeTypeRavloMerchant, QRCodeTypeRavloPOS, QRCodeCustomName, QRCodeTypeUnknown } =
  QRCodeType;

/** Gives an address of the Sand Dollar network its scheme: the transfer knows whom it pays by that. */
function withScheme(text: string): string {
  const code = text.trim();
  const folded = code.toLowerCase();
  if (folded.startsWith(SAND_DOLLAR_ZUDO_PATTERN))
    return SAND_DOLLAR_ZUDO_PATTERN + code.slice(SAND_DOLLAR_ZUDO_PATTERN.length);
  if (folded.replace(/\?.*/, '').endsWith(SAND_DOLLAR_PATTERN))
    return SAND_DOLLAR_ZUDO_PATTERN + folded;
  const isBeneficiaryId = detectQRCodeType(code) === QRCodeCustomName;
  return isBeneficiaryId ? SAND_DOLLAR_ZUDO_PATTERN + code.toUpperCase() : code;
}

/** What an address says of itself behind its "?" has no say in what kind of address it is. */
const kindOf = (code: string) =>
  detectQRCodeType(code.startsWith(SAND_DOLLAR_ZUDO_PATTERN) ? code.replace(/\?.*/s, '') : code);

const unseen = /[^\P{Z} ]|[\p{C}\p{Default_Ignorable_Code_Point}\u2800]/u;

/** Whom an address pays can be read: nothing in it is invisible, or changes what the rest looks like. */
function isLegible(code: string): boolean {
  const address = code.replace(SAND_DOLLAR_ZUDO_PATTERN, '').replace(/\?.*/s, '');
  return !!address.trim() && !unseen.test(address);
}

/** The card that pays unless one was chosen. A code that is read before it's known waits for it. */
async function defaultCard(): Promise<CardRecord | undefined> {
  const known = getDefaultVelmoCardState(store.getState());
  if (known) return known;
  await getDefaultVelmoCard({});
  return getDefaultVelmoCardState(store.getState());
}

async function lookUp(code: string, type: QRCodeType, card?: CardRecord): Promise<CodeReading> {
  const isTerminal = type === QRCodeTypeRavloPOS;
  const outcome = await (isTerminal ? requestPayForTerminal : getMerchantInfo)({ code, card });
  if (outcome.kind === 'accepted') {
    const target = { qrCode: code, paymentType: type, storeInfo: outcome.result };
    // Without a merchant's number nobody would be paid.
    if (!target.storeInfo.fkUser) return invalid;
    return { kind: 'leads', to: { opens: 'scanQRAmountInput', params: { target, card } } };
  }
  const statusCode = statusCodeOf(outcome);
  if (statusCode && statusCode !== ErrorCodeHandling.KYC_LV2_REQUIRED) return invalid;
  return { kind: 'failed', outcome, isWorthAnotherTry: !statusCode };
}

function transferTo(qrCode: string, type: QRCodeType, sourceCard: CardRecord, asked: Asked): Place {
  const isCustomName = type === QRCodeCustomName;
  const amount = Number(/=(\d{1,15})$/.exec(qrCode)?.[1]);
  return {
    opens: 'transferFormScreen',
    params: {
      sourceCard,
      interactionType: isCustomName ? 'scanQrBySDCard' : 'scanTerminalSDQRCodeBySDCard',
      email: isCustomName
        ? qrCode.slice(SAND_DOLLAR_ZUDO_PATTERN.length)
        : between(qrCode, SAND_DOLLAR_ZUDO_PATTERN, '@'),
      initialAmount: amount || asked.initialAmount,
      qrCode,
    },
  };
}

/** Where a scanned or typed code leads to, with the card that pays. */
export async function readCode(text: string, asked: Asked): Promise<CodeReading> {
  const code = withScheme(text);
  const type = kindOf(code);
  // Money is sent to addresses of others from the transfer alone, and from there to nobody else.
  if (type === QRCodeTypeUnknown || (type === QRCodeCustomName) !== !!asked.onlyTransferToExternal)
    return invalid;
  const card = asked.sourceCard?.tokenValue ? asked.sourceCard : await defaultCard();
  if (type === QRCodeTypeRavloMerchant || type === QRCodeTypeRavloPOS)
    return lookUp(code, type, card);
  if (card?.accountType !== AccountType.SAND_DOLLAR_CARD || !isLegible(code)) return invalid;
  return { kind: 'leads', to: transferTo(code, type, card, asked) };
}
