import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, translate } from '@/core';
import { makeTestAttributes } from '../../helpers/testAttributes';
import { useOnceDrawn } from '../../hooks/useOnceDrawn';
import { Text } from '../../text';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import { keepsFocus } from '../field/keepsFocus';
import { SearchBar, type SearchField } from '../search-bar';

export { useSearch } from './useSearch';

export type SearchRowProps = {
  /** The caller holds the text. */
  textInput?: string;
  setTextInput: (text: string) => void;
  onSearch: (text: string) => void;
  /** The field was left without a search. */
  onCancel?: (text: string) => void;
  /** The text became empty, while the field had the focus or not. */
  onClear?: (isFocused: boolean) => void;
  /** Stands beside the field while nobody is in it. */
  renderRightActionButton?: () => ReactNode;
  placeholder?: string;
  paddingVertical?: keyof typeof LightTheme.space;
  testID?: string;
  testIDs?: { field?: string; cancel?: string };
};

/** The search row of a list: it searches on submit, and offers a way out while it's typed in. */
export function SearchRow({
  textInput = '',
  setTextInput,
  onSearch,
  onCancel,
  onClear,
  renderRightActionButton,
  placeholder,
  paddingVertical = 3,
  testID = '',
  testIDs,
}: SearchRowProps) {
  const field = useRef<SearchField>(null);
  const isSubmitted = useRef(false);
  const [isFocused, setFocused] = useState(false);
  const search = useOnceDrawn(() => onSearch(textInput));

  return (
    <View style={[styles.row, { paddingVertical: scaled(Number(space[paddingVertical])) }]}>
      <View style={styles.field}>
        <SearchBar
          ref={field}
          editable
          placeholder={placeholder}
          value={textInput}
          onChangeText={(text) => {
            setTextInput(text);
            if (!text) onClear?.(isFocused);
          }}
          onFocus={() => {
            isSubmitted.current = false;
            setFocused(true);
          }}
          onSubmitEditing={() => {
            isSubmitted.current = true;
            search();
          }}
          onBlur={() => {
            setFocused(false);
            if (!isSubmitted.current) onCancel?.(textInput);
          }}
          style={styles.round}
          testID={testIDs?.field ?? `${testID}/input`}
        />
      </View>
      {isFocused ? (
        <Touchable
          onPress={() => field.current?.blur()}
          reach={12}
          style={styles.cancel}
          {...keepsFocus}
          {...(testIDs?.cancel && makeTestAttributes(testIDs.cancel))}
        >
          <Text variants="bodyLargeBold" color={colors.primary}>
            {translate('cancel')}
          </Text>
        </Touchable>
      ) : (
        renderRightActionButton?.()
      )}
    </View>
  );
}

const { borderWidths, colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaled(sizes.horizontalPadding),
  },
  // As high as a button beside it, so that the field stays in its place when that goes.
  field: { flex: 1, minHeight: scaled(48), justifyContent: 'center' },
  round: { borderRadius: borderWidths.massive * 2 },
  cancel: { paddingLeft: scaled(space[2]) },
});
