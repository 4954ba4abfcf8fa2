import { createCards, type Card } from './cards';
import { createHistory, type Transaction } from './history';
import { phoneIn } from './phones';

export type Member = {
  /** Names the member in most operations, `userId` in those about transactions. */
  idUsers: number;
  userId: number;
  fkPlim: number;
  email: string;
  password: string;
  pin: string;
  wrongPins: number;
  /** How long the next sessions last. */
  sessionMs: number;
  fname: string;
  lname: string;
  phoneNumber: string;
  kycStatus: string;
  /** Whose lists are long, for measuring. */
  isBusy: boolean;
  /** Each is worth a cent. */
  points: number;
  /** The first is the cash card. */
  cards: Card[];
  /** The newest first. */
  transactions: Transaction[];
};

type Life = { balance: number; isBusy?: boolean; kycStatus?: string };

export function createMember(idUsers: number, name: string, life: Life): Member {
  const { balance, isBusy = false, kycStatus = 'APPROVED_VERIFIED' } = life;
  const [fname = '', lname = ''] = name.split(' ');
  const cards = createCards(idUsers, isBusy ? 60 : 3, balance);
  return {
    idUsers,
    userId: idUsers + 5_000,
    fkPlim: idUsers + 7_000,
    email: `${fname.toLowerCase()}@example.com`,
    password: 'Passw0rd!',
    pin: '1234',
    wrongPins: 0,
    sessionMs: 8 * 3_600_000,
    fname,
    lname,
    phoneNumber: phoneIn('ondalo', idUsers),
    kycStatus,
    isBusy,
    points: 1_500,
    cards,
    transactions: createHistory(cards[0]!, isBusy ? 2_000 : 10),
  };
}

/** Ann is ordinary, Hector is there for measuring, Ben is new and not verified. */
export const createMembers = (): Member[] => [
  createMember(1001, 'Ann Rolle', { balance: 245_075 }),
  createMember(1002, 'Hector Ferguson', { balance: 185_030, isBusy: true }),
  createMember(1003, 'Ben Knowles', { balance: 46_420, kycStatus: 'LV1' }),
];
