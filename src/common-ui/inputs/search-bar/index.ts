export { SearchBar, type SearchBarProps, type SearchField } from './SearchBar';
export { SearchBarV2 } from './SearchBarV2';
