import { Box } from '../box';
import { playable } from '../helpers/playable';
import {
  OptionType,
  SelectionChipsList as PlainSelectionChipsList,
  SelectionItemsList as PlainSelectionItemsList,
} from '.';

export default { title: 'Selection/Lists' };

const SelectionChipsList = playable(PlainSelectionChipsList, {
  controls: { title: '', hasError: false, textError: '' },
  actions: ['onSelected'],
});
const SelectionItemsList = playable(PlainSelectionItemsList, {
  controls: { optionLabel: '' },
  actions: ['onSelectRadio', 'onSelectCheckBox'],
});

const colours = [
  { id: 1, value: 'Black' },
  { id: 2, value: 'Ocean blue' },
  { id: 3, value: 'Red', disabled: true },
  { id: 4, value: 'Sand' },
  { id: 5, value: 'Coral' },
];
const extras = {
  optionLabel: 'Extras',
  locale: { currency: 'BSD' },
  optionItems: [
    { id: 1, valueAttribute: 'Cheese', priceByAttribute: 1.5 },
    { id: 2, valueAttribute: 'Avocado', priceByAttribute: 2 },
    { id: 3, valueAttribute: 'Without onions', priceByAttribute: 0 },
  ],
};

export const Chips = () => <SelectionChipsList chipList={colours} title="Color" />;
export const ChipsWithError = () => (
  <SelectionChipsList chipList={colours} title="Color" hasError />
);
export const SingleChoice = () => <SelectionItemsList {...extras} optionType={OptionType.radio} />;
export const MultipleChoice = () => (
  <Box>
    <SelectionItemsList {...extras} optionType={OptionType.checkbox} />
  </Box>
);
