import { answerMembers, type MembersQuestion } from '../operations';
import { listPage } from '../pages';
import { pictureAddress } from '../pictures';
import { billOf } from '../world/bill';
import { cardOf } from '../world/cards';
import { merchantById } from '../world/merchants';
import { toAmount } from '../world/money';
import { checkPin, pay } from '../world/paying';
import { Refusal } from '../world/refusal';
import { holdTicket, ticketsOf, ticketsOnSale } from '../world/tickets';

type Row = [label: string, type: string, titleIndex: string, require: boolean, maxLength?: number];
const rows: Row[] = [
  ['First Name', 'TEXT', 'FIRST_NAME', true, 50],
  ['Last Name', 'TEXT', 'LAST_NAME', true, 50],
  ['Email', 'EMAIL', 'EMAIL', true, 320],
  ['Phone Number', 'PHONE', 'PHONE', true, 14],
  ['Address', 'ADDRESS', 'ADDRESS', false, 250],
  ['Age', 'NUMBER', 'NUMBER', false, 3],
];
/** What buyers are asked for. */
const fields = rows.map(([label, type, titleIndex, require, maxLength], index) => ({
  id: 40 - index,
  label,
  type,
  titleIndex,
  require,
  maxLength,
  sortNum: index,
}));

type Order = {
  visitors: { fields: { ticketFieldTypeId: number | string; value: string }[] }[];
  ticketOrderPayments: { ticketSettingId: number; quantity: number }[];
};

function order({ input, world, member }: MembersQuestion) {
  const { visitors, ticketOrderPayments } = input as Order;
  checkPin(member, input.walletPin, 'invalid_pin');
  const given = visitors.flatMap((visitor) => visitor.fields);
  const answers = fields.map(({ id, label, require }) => {
    const value =
      given.find(({ ticketFieldTypeId }) => Number(ticketFieldTypeId) === id)?.value ?? '';
    if (require && !value) throw new Refusal('field_required', `${label} is required.`);
    return { title: label, value };
  });
  const merchant = merchantById(input.storeId);
  const lines = ticketOrderPayments.map(({ ticketSettingId, quantity }) => {
    const ticket = ticketsOnSale.find(({ id }) => id === ticketSettingId);
    if (ticket?.merchant !== merchant || quantity < 1)
      throw new Refusal('ticket_not_found', 'This ticket is no longer sold.');
    if (quantity > ticketsLeft) throw new Refusal('sold_out', `Only ${ticketsLeft} are left.`);
    return { ticket, quantity };
  });
  const price = lines.reduce((sum, { ticket, quantity }) => sum + ticket.price * quantity, 0);
  // Tickets cost what they say, whichever discount the merchant gives and whichever card pays.
  const bill = billOf(member, { ...merchant, discountPercent: 0 }, price);
  const card = cardOf(member, input.cardToken);
  const { id } = pay(world, member, card, merchant, bill, undefined, 0);
  for (const { ticket, quantity } of lines)
    for (let count = 0; count < quantity; count += 1)
      ticketsOf(member).unshift(holdTicket(world.nextId(), ticket, answers));
  return {
    orderId: id,
    transactionId: id,
    totalPrice: toAmount(price),
    userFee: 0,
    businessName: merchant.name,
    urlImgMerchant: pictureAddress(world, merchant.name, 'logo'),
  };
}
/** Of each kind, for one order. */
const ticketsLeft = 100;

const dayAndTime = new Intl.DateTimeFormat('en-US', {
  weekday: 'short',
  hour: 'numeric',
  minute: '2-digit',
});

answerMembers({
  loadTicketList({ input, world, member }) {
    const tickets = ticketsOf(member).map(({ id, ticket: { name, startDate } }) => ({
      id,
      title: name,
      imageUrl: pictureAddress(world, name, 'event'),
      eventTime: dayAndTime.format(startDate),
    }));
    return listPage(tickets, input);
  },
  loadTicketDetail({ input, member }) {
    const held = ticketsOf(member).find(({ id }) => id === Number(input.idTicket));
    if (!held) throw new Refusal('ticket_not_found', 'There is no such ticket.');
    const { id, ticket, number, answers } = held;
    return {
      id,
      title: ticket.name,
      ticketNumber: number,
      postDataInfos: answers.map((answer, ordinal) => ({ ...answer, ordinal })),
      ticketSettingDTO: {
        ticketName: ticket.name,
        eventPlace: ticket.place,
        startDate: ticket.startDate,
        endDate: ticket.endDate,
        termAndCondition: ticket.terms,
        description: ticket.description,
      },
    };
  },
  getTicketSettingFieldList: () => fields,
  orderTicket: order,
});
