import { useState } from 'react';
import { Box } from '../../box';
import { live } from '../LiveField';
import { playable } from '../../helpers/playable';
import { SearchBar, SearchBarV2 as PlainSearchBarV2 } from '.';

export default { title: 'Inputs/SearchBar' };

const SearchBarV2 = playable(PlainSearchBarV2, { controls: { placeholder: '' } });

const LiveBar = live(SearchBar);
const Field = playable(LiveBar, {
  controls: { placeholder: '', showMicrophone: false },
  actions: ['onMicrophonePress'],
});
const nothing = () => undefined;

export const States = () => (
  <Box gap={16}>
    <Field editable />
    <Field editable value="Grocers" />
    <Field editable showMicrophone />
    <Field editable value="Everything that can be had in the stores of Nassau and Freeport" />
    <Field onBodyPress={nothing} placeholder="Search products and stores" />
    <Field onBodyPress={nothing} value="Grocers" />
  </Box>
);

function Row({ onScan }: { onScan?: () => void }) {
  const [text, setText] = useState('');
  return (
    <SearchBarV2
      textInput={text}
      setTextInput={setText}
      onSubmitEditing={nothing}
      autoFocus={false}
      onScan={onScan}
    />
  );
}
export const InARow = () => (
  <Box gap={16}>
    <Row />
    <Row onScan={nothing} />
  </Box>
);
