import { DateFormat, formatDate, readDate } from '@/core';
import type { CardMetadata, CardRecord } from './cardRecord';
import { translate, type TextKey } from './texts';
import { AllowPaymentEnum, CardTypeEnum, CardVerifyStatus, OcrStatusEnum } from './vocabulary';

const find = <Value>(
  table: Record<string, Value>,
  text: string | null | undefined,
  other: Value,
) => (Object.hasOwn(table, text ?? '') ? table[text ?? '']! : other);

const verifyStatuses: Record<string, CardVerifyStatus> = {
  VERIFIED: CardVerifyStatus.CardVerifyStatusVerified,
  PENDING_VERIFY: CardVerifyStatus.CardVerifyStatusPending,
  VERIFY_FAILED: CardVerifyStatus.CardVerifyStatusFailed,
  PENDING_APPROVE: CardVerifyStatus.CardVerifyStatusPendingApprove,
  DISABLED_FOR_OCR: CardVerifyStatus.CardVerifyStatusDisableForOCR,
};

const { SovereignCardLess, ...told } = CardTypeEnum;
const kinds: Record<string, CardTypeEnum> = Object.fromEntries(
  Object.values(told).map((kind) => [kind, kind]),
);

/** What a kind is called while paying, and plainly. */
const names: Partial<Record<CardTypeEnum, [paying: TextKey, plain: TextKey | '']>> = {
  [CardTypeEnum.DefaultCashCard]: ['cardInfoPaymentApp.titleVP', 'cardInfoSocialApp.titleVP'],
  [CardTypeEnum.MasterCashCard]: [
    'cardInfoPaymentApp.titleMasterCard',
    'cardInfoSocialApp.titleMasterCard',
  ],
  [CardTypeEnum.CreditCard]: ['cardInfoPaymentApp.titleCC', ''],
  [CardTypeEnum.BankCard]: ['cardInfoPaymentApp.titleBA', 'cardInfoSocialApp.titleBA'],
  [CardTypeEnum.SandDollarCard]: ['cardInfoPaymentApp.titleSD', 'cardInfoSocialApp.titleSD'],
  [SovereignCardLess]: ['cardInfoPaymentApp.titleSovereignCardLess', 'cardInfoSocialApp.titleSD'],
};
const giftNames = ['cardInfoPaymentApp.titleVPGift', 'cardInfoSocialApp.titleVPGift'] as const;

const statusLines: Record<string, TextKey> = {
  PENDING_APPROVE: 'wallet.creditCardStatus.pendingApproval',
  PENDING_VERIFY: 'wallet.creditCardStatus.pendingVerification',
  VERIFY_FAILED: 'wallet.creditCardStatus.verificationFailed',
};

/** What money screens ask about a card. It's made of a record when it is needed, and never kept. */
export class WalletItem {
  private readonly record: CardRecord;

  constructor(record: CardRecord | null | undefined) {
    this.record = record ?? {};
  }

  static verifyStatusFromValue = (text: string | null | undefined): CardVerifyStatus =>
    find(verifyStatuses, text, CardVerifyStatus.CardVerifyStatusUnknown);

  get accountId(): number {
    return this.record.accountId ?? 0;
  }
  /** Names the card in payment operations. */
  get velmoPlimToken(): string {
    return this.record.tokenValue ?? '';
  }
  get accountTypeString(): string {
    return this.record.accountType ?? '';
  }
  get currency(): string {
    return this.record.currency ?? '';
  }
  /** The holder's. */
  get cardName(): string {
    return `${this.record.firstName ?? ''} ${this.record.lastName ?? ''}`;
  }
  get metadata(): CardMetadata {
    return this.record.metadata ?? {};
  }
  get cardlessAddress(): string {
    return this.metadata.cardlessInfo?.deviceNo ?? '';
  }
  get isLimited(): boolean {
    return this.metadata.isLimitedFunctionality ?? false;
  }

  /** "02/2025" */
  get cardExpiry(): string {
    const { cardExpiry } = this.record;
    if (!cardExpiry || cardExpiry.includes('/')) return cardExpiry ?? '';
    const yearAndMonth = /^(\d{4})-(\d\d)$/.exec(cardExpiry);
    return yearAndMonth
      ? `${yearAndMonth[2]}/${yearAndMonth[1]}`
      : formatDate(readDate(cardExpiry), DateFormat.MM_YYYY);
  }

  /** The account's where the server tells both; nothing where it tells neither. */
  get verifyStatus(): CardVerifyStatus | undefined {
    const { cardStatus, accountStatus } = this.record;
    const status = accountStatus === undefined ? cardStatus : accountStatus;
    return status === undefined ? undefined : WalletItem.verifyStatusFromValue(status);
  }
  get ocrStatus(): OcrStatusEnum {
    return find<OcrStatusEnum>(OcrStatusEnum, this.record.ocrStatus, OcrStatusEnum.UNKNOWN);
  }
  get allowPayment(): AllowPaymentEnum {
    const { ALLOW_UNKNOWN, ...known } = AllowPaymentEnum;
    return find<AllowPaymentEnum>(known, this.record.allowPayment, ALLOW_UNKNOWN);
  }

  /** A saving card counts as a cash card here: who must tell them apart looks at the account type. */
  get accountType(): CardTypeEnum {
    const kind = find(kinds, this.accountTypeString, CardTypeEnum.DefaultCashCard);
    const isCardless = kind === CardTypeEnum.SandDollarCard && this.cardlessAddress;
    return isCardless ? SovereignCardLess : kind;
  }

  private get names() {
    const isGift = this.accountType === CardTypeEnum.DefaultCashCard && this.isLimited;
    return isGift ? giftNames : names[this.accountType]!;
  }
  getNameOfAccountType = () => translate(this.names[0]);
  getPlainNameOfAccountType = () => translate(this.names[1]);

  /** The road that a payment takes, as payment operations name it. */
  getChannel(): '4' | '5' | '10' {
    if (this.accountType === CardTypeEnum.BankCard) return '5';
    return this.accountType === CardTypeEnum.CreditCard ? '10' : '4';
  }
  getCreditCardStatus = (): string => translate(find(statusLines, this.record.cardStatus, ''));
}
