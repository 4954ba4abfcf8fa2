import { sha3_256 } from '@noble/hashes/sha3.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { AppConfig, type HandedOver, removeAllSpaces } from '@/core';
import type { CreditCard } from './creditCard';

/** "03/27" and "03/2027" as the server writes them: "2027-03". */
const sentExpiry = (expiry: string | undefined) =>
  expiry ? `20${expiry.slice(-2)}-${expiry.slice(0, 2)}` : '';

/** Vouches for what was read. A value that is missing counts as the word "undefined". */
const checkSumOf = (...read: (string | undefined)[]) =>
  bytesToHex(sha3_256(utf8ToBytes(AppConfig.OCR_CHECK_SUM_KEY + read.map(String).join(''))));

type Circumstances = {
  /** The code of the state that the card's area names. */
  stateCode?: string | null;
  sessionId: string;
  read?: HandedOver['creditCardInformationScreen'];
};

/** What the server is told: the card as the member left it, beside what the camera read of it. */
export function newCard(card: CreditCard, { stateCode, sessionId, read }: Circumstances) {
  const { cardName, cardNum, cardExpiry, cvv, country, area, zipCode, city, address1 } = card;
  const ocr = read?.initCardInformation;
  const checks = {
    ocrFrontScreenCheck: ocr?.ocrFrontScreenCheck,
    ocrFrontPhotocopyCheck: ocr?.ocrFrontPhotocopyCheck,
    ocrBackScreenCheck: ocr?.ocrBackScreenCheck,
    ocrBackPhotocopyCheck: ocr?.ocrBackPhotocopyCheck,
  };
  const ocrCardName = ocr?.cardName;
  const ocrCardNum = ocr && removeAllSpaces(ocr.cardNum);
  const ocrCardExpiry = sentExpiry(ocr?.cardExpiry);
  return {
    cardName,
    cardNum: removeAllSpaces(cardNum),
    cardExpiry: sentExpiry(cardExpiry),
    cvv,
    address1,
    zipCode: zipCode.replace(/-/g, ''),
    stateAbbr: (country === 'US' && stateCode) || '',
    city,
    countryAbbr: country,
    island: country === 'BS' ? area : '',
    region: country === 'GY' ? area : '',
    ocrCardName,
    ocrCardNum,
    ocrCardExpiry,
    sessionId,
    frontSide: read?.frontSide,
    backSide: read?.backSide,
    ...checks,
    ocrCheckSum: checkSumOf(ocrCardName, ocrCardNum, ocrCardExpiry, ...Object.values(checks)),
  };
}
