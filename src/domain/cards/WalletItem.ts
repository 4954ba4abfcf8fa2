import { Asset } from 'expo-asset';
import { DateFormat, formatDate, readDate } from '@/core';
import type { AppTheme } from '@/common-ui';
import type { IconPicture } from '@/icons';
import type { ImageName } from '@/icons/pictures';
import type { CardMetadata, CardRecord } from './cardRecord';
import { translate, type TextKey } from './texts';
import {
  AllowPaymentEnum,
  CardType,
  CardTypeEnum,
  CardVerifyStatus,
  OcrStatusEnum,
} from './vocabulary';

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
const otherNames = ['cardInfoPaymentApp.titleUnknown', 'cardInfoSocialApp.titleUnknown'] as const;

type Icons = AppTheme['components']['icons'];
type IconName = {
  [Name in keyof Icons]: Icons[Name] extends IconPicture ? Name : never;
}[keyof Icons];

/** The icons of the credit cards' networks. */
const networkIcons: Record<string, IconName> = {
  [CardType.AMEX]: 'americanExpressCardIcon',
  [CardType.DINER]: 'dinersClubCardIcon',
  [CardType.DISCOVER]: 'discoverCardIcon',
  [CardType.JCB]: 'jcbCardIcon',
  [CardType.MASTER_CARD]: 'masterCardCardIcon',
  [CardType.VISA]: 'visaCardIcon',
};

/** By which icon and picture of the theme a kind is known. */
const looks: Record<CardTypeEnum, [icon: IconName, picture: ImageName]> = {
  [CardTypeEnum.DefaultCashCard]: ['ondaloCardIcon', 'cash_card_bg'],
  [CardTypeEnum.MasterCashCard]: ['masterCardCardIcon', 'velmoplim_master_nv'],
  [CardTypeEnum.CreditCard]: ['storeIcon', 'visa_bg'],
  [CardTypeEnum.BankCard]: ['bankCard', 'bank_account'],
  [CardTypeEnum.SandDollarCard]: ['sandDollarCardIcon', 'sand_dollar_bg'],
  [SovereignCardLess]: ['storeIcon', 'bg_physical_sd_card'],
};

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

  /** Only certain merchants take it. */
  private get isGift(): boolean {
    return this.accountType === CardTypeEnum.DefaultCashCard && this.isLimited;
  }
  private get names() {
    return this.isGift ? giftNames : (names[this.accountType] ?? otherNames);
  }
  getNameOfAccountType = () => translate(this.names[0]);
  getPlainNameOfAccountType = () => translate(this.names[1]);

  /** The road that a payment takes, as payment operations name it. */
  getChannel(): '4' | '5' | '10' {
    if (this.accountType === CardTypeEnum.BankCard) return '5';
    return this.accountType === CardTypeEnum.CreditCard ? '10' : '4';
  }
  /** Whether its money is a bank's, and no balance is known here. */
  get isCreditable(): boolean {
    return this.getChannel() !== '4';
  }

  static getLogoNameForCreditCard = (
    network: string | null | undefined,
    other: IconName = 'storeIcon',
  ): IconName => find(networkIcons, network, other);

  getLogoCard({ components: { icons } }: AppTheme): IconPicture {
    const isCreditCard = this.accountType === CardTypeEnum.CreditCard;
    const network = WalletItem.getLogoNameForCreditCard(this.record.cardType);
    return icons[isCreditCard ? network : looks[this.accountType][0]];
  }
  /** Where the picture of its kind lies. */
  getImageUri({ images }: AppTheme): string {
    const name = this.isGift ? 'bg_gift_cash_card' : looks[this.accountType][1];
    return Asset.fromModule(images[name]).uri;
  }

  getCreditCardStatus = (): string => translate(find(statusLines, this.record.cardStatus, ''));
}
