import { removeAllSpaces } from '../formats/entry';

/** As the server writes them. */
type Network = 'VISA' | 'AMEX' | 'DINER' | 'DISCOVER' | 'JCB' | 'MASTER CARD';
type Range = { prefix: string; network: Network; digits?: number; from?: number; to?: number };

/** The card numbers that are accepted. The first prefix that fits decides. */
const ranges: Range[] = [
  { prefix: '4', network: 'VISA' },
  { prefix: '34', network: 'AMEX' },
  { prefix: '37', network: 'AMEX' },
  { prefix: '36', network: 'DINER' },
  { prefix: '65', network: 'DISCOVER' },
  { prefix: '6011', network: 'DISCOVER' },
  { prefix: '64', network: 'DISCOVER', digits: 3, from: 644, to: 649 },
  { prefix: '622', network: 'DISCOVER', digits: 6, from: 622126, to: 622925 },
  { prefix: '35', network: 'JCB', digits: 4, from: 3528, to: 3589 },
  { prefix: '2', network: 'MASTER CARD', digits: 4, from: 2221, to: 2720 },
  { prefix: '5', network: 'MASTER CARD', digits: 2, from: 51, to: 55 },
];

/** The network that a number belongs to, as soon as enough of it is typed; none that isn't accepted. */
export function cardNetworkOf(cardNumber: string): Network | undefined {
  const number = removeAllSpaces(cardNumber);
  const range = ranges.find(({ prefix }) => number.startsWith(prefix));
  if (!range) return undefined;
  const { digits = 0, from = 0, to = 0, network } = range;
  const start = Number(number.slice(0, digits));
  return start >= from && start <= to ? network : undefined;
}

export const validationCardTypeAdditionCardNumber = (cardNumber: string): boolean =>
  cardNetworkOf(cardNumber) !== undefined;

/** Whether the last digit is the right check digit (Luhn's formula). */
export function validCreditCard(digits: string): boolean {
  if (!/^\d+$/.test(digits)) return false;
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}
