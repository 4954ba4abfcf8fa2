import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService, store } from '@/core';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { getUserInformationBuyTicketInput } from './buyer/buyTicketSlice';
import { priceOf, type Ticket, type TicketOrder } from './order';
import { getOrderedTickets } from './ticketCases';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const group = { fkUser: 2001, groupID: 9, linqoType: 15, pageSize: 20 };
const ticket = { id: 20010, title: 'Junkanoo Night', price: 25 } as Ticket;
const order: TicketOrder = { id: '1', group, tickets: [{ ...ticket, quantity: 2 }] };

async function press(text: string) {
  const found = await screen.findByText(text);
  await act(async () => void fireEvent.press(found));
}
const field = (kind: string) => screen.findByTestId(`user_information_buy_product_${kind}`);
const ask = 'getTicketSettingFieldList';

it('sells as many as were tapped, also where a busy phone hands all taps over at once', async () => {
  await renderScreen('ticketsListToBuyScreen', group);
  const more = await screen.findByTestId('ticket_to_buy_0_plus_icon');
  const buy = screen.getByText('Buy');
  await act(async () => [more, more, buy].forEach((one) => fireEvent.press(one)));
  await field('FIRST_NAME');
  await press('Next');
  const total = await screen.findByTestId('ticket-confirmation_total_value');
  await waitFor(() => expect(total).toHaveTextContent('BSD 50.00'));
});

it('asks for nothing to be paid before it knows what the buyer has to tell', async () => {
  await sandbox.change({ operation: ask, status: 500 });
  await renderScreen('userInformationBuyTicketScreen', { order });
  await screen.findByText('Try Again');
  await press('Next');
  expect(openRoute()).toBe('userInformationBuyTicketScreen');
  await press('Try Again');
  expect((await field('FIRST_NAME')).props.value).toBe('Ann');
});

it('keeps what was typed when the server asks for more meanwhile', async () => {
  const first = { id: 9, label: 'First Name', type: 'TEXT', titleIndex: 'FIRST_NAME' };
  const passport = { id: 3, label: 'Passport', type: 'TEXT', titleIndex: 'TEXT', require: true };
  await sandbox.change({ operation: ask, answer: { result: [first] } });
  const more = await sandbox.hold({ operation: ask, answer: { result: [first, passport] } });
  await renderScreen('userInformationBuyTicketScreen', { order });
  fireEvent.changeText(await field('FIRST_NAME'), 'Cleo');
  await press('Next');
  await waitFor(() => expect(openRoute()).toBe('ticketConfirmationScreen'));
  expect(Object.values(getUserInformationBuyTicketInput(store.getState()))).toEqual(['Cleo']);

  await act(async () => NavigationService.goBack());
  await more.comes();
  await field('TEXT');
  await press('Next');
  await screen.findByText('Passport is required.');
  expect((await field('FIRST_NAME')).props.value).toBe('Cleo');
});

it('knows no total as long as the price of one ticket isn’t told', () => {
  const totalWith = (price: Ticket['price']) =>
    priceOf([...order.tickets, { ...ticket, price, quantity: 3 }]);
  expect([0.1, 0, null].map(totalWith)).toEqual([50.3, 50, undefined]);
});

it('looks for a ticket no further than the server has others', async () => {
  const others = Array.from({ length: 20 }, (_, index) => ({ id: index + 1, price: 5 }));
  const sameForEver = { answer: { result: others }, times: 50 };
  await sandbox.change({ operation: 'getCategoryDetail', ...sameForEver });
  const outcome = await getOrderedTickets({ ...order, visitor: [] });
  expect(outcome).toMatchObject({ failure: { message: expect.stringContaining(ticket.title!) } });
  expect(await sandbox.requests('getCategoryDetail')).toHaveLength(2);
});
