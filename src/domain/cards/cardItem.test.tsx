import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answers } from '@/api';
import { store } from '@/core';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { getCardList, removeCard } from './cardCases';
import { CardItem } from './CardItem';
import { CardItemList } from './CardItemList';
import { placeBehind } from './cardPress';
import type { CardRecord } from './cardRecord';
import { getCardListState } from './paymentSlice';
import { sampleCards } from '@/domain/samples';
import { useCardList } from './useCardList';
import type { InteractionType } from './vocabulary';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const cards = () => getCardListState(store.getState());
const press = (text: string) => fireEvent.press(screen.getByText(text));
const show = (card: CardRecord, interactionType?: InteractionType, readOnly?: boolean) =>
  renderScreen(() => (
    <CardItem card={card} interactionType={interactionType} readOnly={readOnly} testID="card" />
  ));
const wordsOf = (text: ReturnType<typeof screen.queryByTestId>) =>
  [text?.props.children].flat().filter(Boolean).join('');
/** Nothing where the part isn't drawn. */
const textOf = (part: string) => wordsOf(screen.queryByTestId(`card_${part}`));

const [cash, credit, sand, bank] = sampleCards as [CardRecord, CardRecord, CardRecord, CardRecord];
const product = {
  name: 'Island Card',
  lastFour: '0099',
  currency: 'gyd',
} as CardRecord['cardInfo'];

it.each([
  [
    'cash',
    { ...cash, currency: 'usd', cardInfo: product },
    ['Island Card', 'USD 1,234.50', '', '0099'],
  ],
  ['Sand Dollar', sand, ['The Sand Dollar Card', 'BSD 20.00', '', '0017']],
  ['credit', { ...credit, cardExpiry: '2029-08' }, ['', '', '08/2029', '4242']],
  ['bank', { ...bank, bankName: 'Harbour' }, ['Harbour', '', '', '1234']],
])('shows what there is to know of a %s card', async (kind, card, texts) => {
  await show({ cardExpiry: '2030-01', ...card }, 'view');
  const name = kind === 'credit' ? '' : textOf('card_type_name');
  expect([name, ...['card_balance', 'card_expiry', 'card_last4'].map(textOf)]).toEqual(texts);
});

it.each<[string, CardRecord, InteractionType, string | undefined]>([
  ['cash', cash, 'view', 'cashCardDetailScreen'],
  ['bank', bank, 'view', undefined],
  ['credit', credit, 'load', 'loadFromPaymentAccountScreen'],
  ['Sand Dollar', sand, 'load', 'loadFromAnotherCard'],
  ['cash', cash, 'withdraw', 'withdrawAmountInput'],
  ['cash', cash, 'loadToSavingCard', 'loadWithSavingCardScreen'],
  ['bank', bank, 'withdrawToBankAccount', 'withdrawToBankAccount'],
  ['cash', cash, 'transfer', undefined],
])('a touch on a %s card', (_kind, card, interactionType, route) => {
  expect(placeBehind(card, { interactionType })?.opens).toBe(route);
});

it('says what a credit card waits for, and lets it be removed also where it can’t be touched', async () => {
  await sandbox.changeMember({ email: 'ann@example.com', creditCardStatus: 'PENDING_APPROVE' });
  await getCardList();
  const pending = cards().find(({ accountType }) => accountType === 'CC')!;
  await show(pending, 'view', true);

  press('Pending Approval');
  press('Remove Card');
  await screen.findByText(/Are you sure/);
  press('Cancel');
  await waitFor(() => expect(screen.queryByText(/Are you sure/)).not.toBeOnTheScreen());
  expect(await sandbox.requests('deleteCard23')).toHaveLength(0);

  press('Pending Approval');
  press('Remove Card');
  await screen.findByText(/Are you sure/);
  press('Remove');
  await waitFor(() => expect(cards()).toHaveLength(2));
  await waitFor(() => expect(screen.queryByText(/Are you sure/)).not.toBeOnTheScreen());
});

it.each([
  ['the cash card', undefined, ['BSD 120.00']],
  ['a Sand Dollar card', sand, ['BSD 2,450.75']],
])('loads %s from cards of another kind', async (_target, targetCard, balances) => {
  const Sources = () => <CardItemList list={useCardList()} targetCard={targetCard} testID="from" />;
  await renderScreen(Sources);
  await screen.findByTestId('from_item_1');
  const shown = screen.queryAllByText(/^BSD/).map(wordsOf);
  expect(shown).toEqual(balances);
});

it('a list that was asked for before a removal brings no card back', async () => {
  await getCardList();
  answers.outdate();
  const answer = await sandbox.hold({ operation: 'getWalletCards' });
  const late = getCardList({});
  await answer.asked();
  await act(() => removeCard({ accountToken: cards()[2]!.tokenValue! }));
  await answer.comes();
  expect((await late).kind).toBe('accepted');
  expect(cards()).toHaveLength(2);
});
