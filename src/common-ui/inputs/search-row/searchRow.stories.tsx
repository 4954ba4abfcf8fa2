import { useState } from 'react';
import { IconButton } from '../../icon-button';
import { SearchRow } from '.';

export default { title: 'Inputs/SearchRow', isScreen: true };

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
