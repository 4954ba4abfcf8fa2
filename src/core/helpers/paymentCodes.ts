import { AppConfig } from '../config/AppConfig';
import { isAlphaNumeric } from './text';

/** The class of a scanned or typed payment code. Merchant and terminal codes are as long as their value. */
export const QRCodeType = {
  QRCodeTypeRavloMerchant: 17,
  QRCodeTypeRavloPOS: 5,
  QRCodeRavloExternalSD: 6,
  QRCodeCustomName: 7,
  QRCodeRavloSDCardless: 8,
  QRCodePaymentWithOndalo: 9,
  QRCodeTypeUnknown: 10,
} as const;
export type QRCodeType = (typeof QRCodeType)[keyof typeof QRCodeType];

export const LENGTH_QRCODE_RAVLO = 17;
export const LENGTH_QRCODE_RAVLO_TERMINAL = 5;
export const LENGTH_QRCODE_RAVLO_EXTERNAL = 12;

export const SAND_DOLLAR_ZUDO_PATTERN = 'zudo:qr/';
/** What codes of the Sand Dollar network are made of: to receive, to send, and to activate a wallet. */
export const SandDollarReceiveConstant = {
  pattern: SAND_DOLLAR_ZUDO_PATTERN,
  sendPattern: 'zudo:sqr/',
  cbobPattern: 'zudo:activate/',
  amountPattern: '?amount=',
} as const;
/** Ends every address of the Sand Dollar network. */
export const SAND_DOLLAR_PATTERN = `@${AppConfig.SAND_DOLLAR_DOMAIN}`;
export const SD_ONDALO_PRODUCTION = 'ondalo+';
export const SD_ONDALO_SANDBOX = 'ondalo_sandbox+';
export const SD_TERMINAL_ADDRESS = 'ondalo+1000';
export const SD_TERMINAL_ADDRESS_SANDBOX = 'ondalo_sandbox+1000';
export const SD_ONDALO_INVOICE = 'ondalo+inv';
export const SD_ONDALO_SANDBOX_INVOICE = 'ondalo_sandbox+inv';

// Without the network's domain in the settings, no address is one of its own.
const isOnNetwork = (text: string) =>
  SAND_DOLLAR_PATTERN !== '@' && text.includes(SAND_DOLLAR_PATTERN);

export const isSandDollarTerminalAddress = (text: string): boolean =>
  (text.includes(SD_TERMINAL_ADDRESS) || text.includes(SD_TERMINAL_ADDRESS_SANDBOX)) &&
  isOnNetwork(text);

export const isSandDollarPattern = (text: string): boolean =>
  (text.includes(SD_ONDALO_SANDBOX) || text.includes(SD_ONDALO_PRODUCTION)) && isOnNetwork(text);

function classOfFigure(figure: number): QRCodeType | undefined {
  if (figure === LENGTH_QRCODE_RAVLO_TERMINAL) return QRCodeType.QRCodeTypeRavloPOS;
  if (figure === LENGTH_QRCODE_RAVLO) return QRCodeType.QRCodeTypeRavloMerchant;
  return undefined;
}

/** What kind of payment a code leads to. The first rule that fits decides. */
export function detectQRCodeType(code: string): QRCodeType {
  const folded = code.toLowerCase().trim();
  if (folded.includes('+inv')) return QRCodeType.QRCodePaymentWithOndalo;
  if (isSandDollarTerminalAddress(code)) return QRCodeType.QRCodeRavloExternalSD;
  if (isSandDollarPattern(code)) return QRCodeType.QRCodeRavloExternalSD;
  const isBeneficiaryId = folded.length === LENGTH_QRCODE_RAVLO_EXTERNAL && isAlphaNumeric(folded);
  if (folded.includes(SAND_DOLLAR_ZUDO_PATTERN) || isBeneficiaryId)
    return QRCodeType.QRCodeCustomName;

  const ending = /\.\s*(\d+)$/.exec(folded)?.[1];
  return (
    (ending && classOfFigure(Number(ending))) ||
    classOfFigure(folded.length) ||
    QRCodeType.QRCodeTypeUnknown
  );
}
