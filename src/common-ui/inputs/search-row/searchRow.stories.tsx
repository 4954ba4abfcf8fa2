import { useState } from 'react';
import { IconButton } from '../../icon-button';
import { playable } from '../../helpers/playable';
import { SearchRow as PlainSearchRow } from '.';

export default { title: 'Inputs/SearchRow', isScreen: true };

const SearchRow = playable(PlainSearchRow, {
  controls: { placeholder: '', paddingVertical: 3 },
  actions: ['onCancel', 'onClear'],
});

export function WithAFilter() {
  const [text, setText] = useState('');
  return (
    <SearchRow
      textInput={text}
      setTextInput={setText}
      onSearch={() => undefined}
      renderRightActionButton={() => (
        <IconButton accessibilityLabel="Filter" icon="filter-variant" />
      )}
    />
  );
}
