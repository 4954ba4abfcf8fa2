import type { Selected } from '@/api/registry';
import type { walletCard } from '@/api/registries/records/cards';
import { AccountType } from './vocabulary';

/** The limits of a card that only certain merchants take, and the address of one without a card. */
export type CardMetadata = {
  cardlessInfo?: { deviceNo?: string | null; customName?: string | null; type?: string | null };
  isLimitedFunctionality?: boolean | null;
  acceptableMerchantOption?: string | null;
  acceptedMerchants?:
    | {
        id?: unknown;
        merchantName?: string | null;
        mediumLogo?: string | null;
        merchantEmail?: string | null;
        isIssuerMerchant?: unknown;
      }[]
    | null;
};

/**
 * A card or account of the member's, as the server describes it. Some operations select fewer fields,
 * and any may be empty. Two records are the same card when their `tokenValue` is.
 */
export type CardRecord = Partial<Selected<typeof walletCard>> & {
  metadata?: CardMetadata | null;
  walletAddress?: string | null;
};

/** The member's own cash card, which the platform issues. */
export const isCashCard = ({ accountType }: CardRecord): boolean =>
  accountType === AccountType.DEFAULT_CASH_CARD || accountType === AccountType.MASTER_CASH_CARD;

export const isCreditCard = ({ accountType }: CardRecord): boolean =>
  accountType === AccountType.CREDIT_CARD;

const moneyHolders: unknown[] = [
  AccountType.DEFAULT_CASH_CARD,
  AccountType.SAND_DOLLAR_CARD,
  AccountType.SAVING_CARD,
];

/** False for cards whose balance only their bank knows. */
export const holdsMoney = ({ accountType }: CardRecord): boolean =>
  moneyHolders.includes(accountType);

export const isSameCard = (one: CardRecord | undefined, other: CardRecord | undefined): boolean =>
  !!one?.tokenValue && one.tokenValue === other?.tokenValue;
