import { useState } from 'react';
import type { SearchRowProps } from '.';

/**
 * What a `SearchRow` is searched with: the keyword counts until the next one is submitted, or the field is
 * emptied from outside. What was typed and not submitted is dropped.
 */
export function useSearch(initial = '', onSearch?: (keyword: string) => void) {
  const [keyword, setKeyword] = useState(initial);
  const [textInput, setTextInput] = useState(initial);

  function search(wanted: string) {
    setKeyword(wanted);
    onSearch?.(wanted);
  }
  const row = {
    textInput,
    setTextInput,
    onSearch: search,
    onCancel: () => setTextInput(keyword),
    onClear: (isFocused) => isFocused || search(''),
  } satisfies SearchRowProps;
  return { keyword, row };
}
