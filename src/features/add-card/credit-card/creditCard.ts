import { cardNetworkOf, expiresDateFormat, formatCardNumber, removeAllSpaces } from '@/core';
import { areaFieldOf, InputVariants } from '@/common-ui';
import type { ReadCard } from '../routes';
import { malformed, required, tooLong, translate } from '../texts';

/** A card and where its bills go, as the fields show them, in their order. */
export const noCard = {
  cardNum: '',
  cardExpiry: '',
  cvv: '',
  cardName: '',
  /** The country's code; the state, island or region by its name. */
  country: '',
  area: '',
  zipCode: '',
  /** Nothing until it is typed in. */
  city: undefined as string | undefined,
  address1: '',
};
export type CreditCard = typeof noCard;

/** "03/27", also of what is pasted or filled in as "03/2027". */
export function shownExpiry(text: string) {
  // A month that lacks a digit takes none of the year's.
  if (/^\d?\//.test(text)) return text.replace(/[^\d/]/g, '').slice(0, 5);
  return expiresDateFormat(text.replace(/^(\d\d)\s*\/\s*20(\d\d)$/, '$1/$2'))?.slice(0, 5) ?? '';
}

export const shownCard = (read: ReadCard | undefined) => ({
  cardNum: formatCardNumber(read?.cardNum) ?? '',
  cardExpiry: shownExpiry(read?.cardExpiry ?? ''),
  cvv: read?.cvv ?? '',
  cardName: read?.cardName ?? '',
});

export const notInZipCodes = /[^A-Za-z\d -]/g;

/** In the United States nine digits are two groups; elsewhere codes may hold letters. */
export const shownZipCode = (country: string, text: string) =>
  country === 'US'
    ? text.replace(/\D/g, '').replace(/^(\d{5})(\d{1,4}).*$/, '$1-$2')
    : text.replace(notInZipCodes, '');

/** The last month of its validity still counts. It may be corrected and not yet grouped again. */
export function isValidExpireDate(expiry: string, today = new Date()): boolean {
  const [, month, year] = /^(0[1-9]|1[0-2])\/?(?:20)?(\d\d)$/.exec(expiry) ?? [];
  const years = Number(year) - (today.getFullYear() % 100);
  return years > 0 || (years === 0 && Number(month) > today.getMonth());
}

export function problemsOf(card: CreditCard) {
  const { cardNum, cardExpiry, cvv, cardName, country, area, zipCode, city, address1 } = card;
  const names = {
    cardNum: translate('cardInformation.titleCardNumber'),
    cardExpiry: translate('cardInformation.titleExpirationDate'),
  };
  const { length } = removeAllSpaces(cardNum);
  const { variant, errorMessage } = areaFieldOf(country);
  return {
    cardNum: !length
      ? required(names.cardNum)
      : (length < 13 || length > 19) && malformed(names.cardNum),
    cardExpiry: !cardExpiry
      ? required(names.cardExpiry)
      : !isValidExpireDate(cardExpiry) && malformed(names.cardExpiry),
    cvv: !cvv
      ? required(translate('cardInformation.titleSecurityCode'))
      : cvv.length < 3 && translate('validationMessages.standard004', { minLength: 3 }),
    cardName: !cardName
      ? required(translate('cardInformation.titleNameOnCard'))
      : cardName.length > 50 && tooLong(50),
    country: !country && required(translate('cardInformation.titleCountry')),
    area: variant === InputVariants.DROPDOWN && !area && errorMessage,
    zipCode: country !== 'BS' && zipCode.length > 10 && tooLong(10),
    city: !!city && city.length > 50 && tooLong(50),
    address1: !address1
      ? required(translate('cardInformation.titleStreet'))
      : address1.length > 250 && tooLong(250),
  };
}

export const isAccepted = ({ cardNum }: CreditCard) => cardNetworkOf(cardNum) !== undefined;
