import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import {
  ChipCustom,
  Chip,
  OptionType,
  Section,
  SelectionChipsList,
  SelectionItemsList,
  Toggle,
} from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (label: string) => fireEvent.press(screen.getByText(label));

describe('options', () => {
  const [a, b, c] = ['A', 'B', 'C'].map((valueAttribute, id) => ({ id, valueAttribute }));
  const given = { optionItems: [a!, b!, c!], itemListId: 7, name: 'Extras' };
  const report = jest.fn();
  const reported = () => report.mock.calls.map(([{ listOptionsSelected }]) => listOptionsSelected);
  beforeEach(() => report.mockClear());

  it('are reported in the order in which they were chosen', () => {
    render(
      <SelectionItemsList {...given} optionType={OptionType.checkbox} onSelectCheckBox={report} />,
    );
    ['C', 'A', 'B', 'C'].forEach(press);
    expect(reported()).toEqual([[c], [c, a], [c, a, b], [a, b]]);
    expect(report).toHaveBeenLastCalledWith({ id: 7, name: 'Extras', listOptionsSelected: [a, b] });
  });

  it('of which one can be chosen take each other’s place, and can be taken back', () => {
    render(<SelectionItemsList {...given} optionType={OptionType.radio} onSelectRadio={report} />);
    ['A', 'B', 'B'].forEach(press);
    expect(reported()).toEqual([[a], [b], []]);
  });
});

it('chooses a chip, takes it back, and leaves a disabled one alone', () => {
  const onSelected = jest.fn();
  const chipList = [
    { id: 1, value: 'Red' },
    { id: 2, value: 'Blue' },
    { id: 3, value: 'Sold out', disabled: true },
  ];
  const focused = () =>
    chipList
      .map(({ value }, index) => [value, screen.getByTestId(`chips_item_${index}`)] as const)
      .filter(([, chip]) => chip.props['aria-pressed'] ?? chip.props.accessibilityState?.selected)
      .map(([value]) => value);
  const { rerender } = render(
    <SelectionChipsList chipList={chipList} chipSelect={{ id: 2 }} onSelected={onSelected} />,
  );
  expect(focused()).toEqual(['Blue']);
  press('Sold out');
  expect(onSelected).not.toHaveBeenCalled();
  press('Blue');
  expect(focused()).toEqual([]);
  press('Red');
  expect(onSelected.mock.calls).toEqual([[chipList[1]], [chipList[0]]]);
  rerender(<SelectionChipsList chipList={[...chipList]} onSelected={onSelected} />);
  expect(focused()).toEqual(['Red']);
});

it.each([
  [30, 'saleoff', '-30%'],
  [999, 'cashback', '+999 pts'],
  [10_000, 'cashback', '+10K pts'],
  ['NEW', 'cashback', 'NEW'],
] as const)('writes %s as a chip of the kind %s', (value, variant, expected) => {
  render(<Chip value={value} variant={variant} />);
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

it('offers to take a chip away unless it is disabled', () => {
  const onClose = jest.fn();
  const { rerender } = render(<ChipCustom onClose={onClose}>Ann</ChipCustom>);
  fireEvent.press(screen.getByLabelText('Remove'));
  expect(onClose).toHaveBeenCalled();
  rerender(
    <ChipCustom onClose={onClose} viewingMode="disabled">
      Ann
    </ChipCustom>,
  );
  expect(screen.queryByLabelText('Remove')).toBeNull();
});

type Marks = { isFirstSectionItem?: boolean; isEndSectionItem?: boolean };

describe('a section', () => {
  const Spy = Object.assign(
    ({ isFirstSectionItem, isEndSectionItem }: Marks) => (
      <Text>{[isFirstSectionItem && 'first', isEndSectionItem && 'last'].join(' ')}</Text>
    ),
    { module: 'section_item' },
  );
  const [one, two] = [<Spy key={1} />, <Spy key={2} />];

  it.each<[string, ReactNode, string[]]>([
    ['a single row', one, ['first last']],
    ['two rows', [one, two], ['first ', ' last']],
    ['rows after an empty place', [false, [one, two]], ['first ', ' last']],
    ['rows before an empty place', [[one, two], null], ['first ', ' ']],
  ])('tells %s where they stand', (_, children, expected) => {
    render(<Section.Container>{children}</Section.Container>);
    const marks = screen.getAllByText(/^(first)? ?(last)?$/).map((text) => text.props.children);
    expect(marks).toEqual(expected);
  });

  it('has buttons only where a row leads somewhere, and a switch that asks for the opposite', () => {
    const onPress = jest.fn();
    render(
      <>
        <Section.Item itemData={{ title: 'Read' }} onPress={onPress} testID="read" />
        <Section.Item itemData={{ title: 'Go', mode: 'link' }} onPress={onPress} testID="go" />
        <Section.Item itemData={{ title: 'On', mode: 'toggle' }} onPress={onPress} testID="on" />
        <Section.Item itemData={{ title: 'All', mode: 'toggle' }} isAllSwitch onPress={onPress} />
      </>,
    );
    expect(screen.getAllByRole('button').map((button) => button.props.testID)).toEqual(['go']);
    fireEvent.press(screen.getByRole('button'));
    fireEvent.press(screen.getByRole('switch', { name: 'On' }));
    expect(onPress.mock.calls).toEqual([[], [true]]);
    fireEvent.press(screen.getByText('All'));
    expect(onPress.mock.calls).toHaveLength(3);
  });
});

it('leaves a switch where its caller holds it', () => {
  const onToggle = jest.fn();
  render(<Toggle value onToggle={onToggle} testID="switch" />);
  fireEvent.press(screen.getByTestId('switch'));
  expect(onToggle).toHaveBeenCalledWith(false);
  expect(screen.getByRole('switch')).toBeChecked();
});
