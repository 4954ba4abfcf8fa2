import { kept } from './kept';
import type { Member } from './members';
import { merchants, type Merchant } from './merchants';

export type TicketOnSale = {
  id: number;
  name: string;
  merchant: Merchant;
  /** In cents. */
  price: number;
  /** Where it takes place. */
  place: string;
  startDate: number;
  /** Some events are over when they are. */
  endDate: number | null;
  description: string;
  terms: string;
};

const hour = 3_600_000;
const nextWeek = new Date().setHours(19, 0, 0, 0) + 7 * 24 * hour;

const events = [
  {
    name: 'Junkanoo Night',
    price: 2_500,
    hours: 5,
    description:
      'Drums, cowbells and costumes on Bay Street, from sunset until the last group has passed. Come early: the best places are taken by six, and the food stalls open at five.',
    terms:
      '<p>One person for each ticket.</p><ul><li>Children under six are free.</li><li>A ticket can’t be changed into cash.</li></ul>',
  },
  { name: 'Harbour Regatta', price: 1_250, hours: 0, description: 'Boats all day.', terms: '' },
  { name: 'Reef Concert', price: 4_000, hours: 3, description: '', terms: '<p> </p>' },
];

/** Three of each merchant's. */
export const ticketsOnSale: readonly TicketOnSale[] = merchants.flatMap((merchant) =>
  events.map(({ hours, ...event }, index) => {
    const startDate = nextWeek + index * 24 * hour;
    return {
      ...event,
      id: merchant.fkUser * 10 + index,
      merchant,
      place: `${merchant.name}, 12 Bay Street, ${merchant.city}`,
      startDate,
      endDate: hours ? startDate + hours * hour : null,
    };
  }),
);

type HeldTicket = {
  id: number;
  ticket: TicketOnSale;
  /** What the staff at the door scan. */
  number: string;
  /** What its buyer told of the visitor. */
  answers: { title: string; value: string }[];
};

export const holdTicket = (
  id: number,
  ticket: TicketOnSale,
  answers: HeldTicket['answers'],
): HeldTicket => ({ id, ticket, number: `TK-${id}-${ticket.id}`, answers });

/** The newest first. */
export const ticketsOf = kept(({ fname, lname }: Member) =>
  ticketsOnSale.slice(0, events.length).map((ticket, index) =>
    holdTicket(index + 1, ticket, [
      { title: 'First Name', value: fname },
      { title: 'Last Name', value: lname },
    ]),
  ),
);
