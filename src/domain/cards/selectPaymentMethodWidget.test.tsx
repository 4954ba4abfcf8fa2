import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sampleCards } from '@/domain/samples';
import type { CardRecord } from './cardRecord';
import { SelectPaymentMethodWidget } from './SelectPaymentMethodWidget';

jest.useFakeTimers();

const cardList = sampleCards.slice(0, 3);
const [first, second, third] = cardList as [CardRecord, CardRecord, CardRecord];

const tile = (card: CardRecord) =>
  screen.getByTestId(`payment_card_item_${cardList.indexOf(card)}`);
const marked = () => screen.getByRole('radio', { checked: true });

it.each([
  ['its record', { itemSelected: second }, second],
  [
    'its token, whatever else is named',
    { itemSelected: 0, tokenValueSelected: third.tokenValue! },
    third,
  ],
  ['its place', { itemSelected: 1 }, second],
  ['no place that there is', { itemSelected: 5 }, first],
])('marks the card that pays, named by %s', (_, named, card) => {
  render(<SelectPaymentMethodWidget cardList={cardList} {...named} />);
  expect(marked()).toBe(tile(card));
});

it('moves the mark once the card may pay, and again when another one is named', () => {
  const handle = jest.fn();
  const onSelected = jest.fn();
  const own = { cardList, onSelected, customHandleSelectCard: handle };
  const { rerender } = render(<SelectPaymentMethodWidget {...own} itemSelected={first} />);
  fireEvent.press(tile(second));
  expect(marked()).toBe(tile(first));
  const [[choice]] = handle.mock.calls;
  act(() => choice.onSuccess(choice.card));
  expect(marked()).toBe(tile(second));
  rerender(<SelectPaymentMethodWidget {...own} itemSelected={third} />);
  rerender(<SelectPaymentMethodWidget {...own} itemSelected={first} />);
  expect(marked()).toBe(tile(first));
  expect(onSelected).not.toHaveBeenCalled();
});
