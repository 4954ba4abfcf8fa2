export {
  Chip,
  ChipCustom,
  ChipSelection,
  ChipSize,
  ChipVariants,
  ChipViewingModeConst,
} from './Chip';
export { Mark } from './Mark';
export { Radio } from './Radio';
export { Row } from './Row';
export { Section, SectionContainer, SectionHeader } from './Section';
export { SectionItem } from './SectionItem';
export { SelectionChip, type SelectionChipProps } from './SelectionChip';
export { SelectionChipsList } from './SelectionChipsList';
export {
  CheckboxOptionItem,
  OptionType,
  RadioOptionItem,
  SelectionItemsList,
  type OptionReport,
} from './SelectionItemsList';
export { Step } from './Step';
export { Toggle } from './Toggle';
