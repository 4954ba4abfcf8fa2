import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, SearchBarV2 } from '@/common-ui';

type ConnectionSearchProps = {
  placeholder: string;
  onSearch: (keyword: string) => void;
  testID: string;
};

/** Searches among the member's connections once it is submitted. */
export function ConnectionSearch({ onSearch, ...rest }: ConnectionSearchProps) {
  const [text, setText] = useState('');
  return (
    <View style={styles.search}>
      <SearchBarV2
        {...rest}
        textInput={text}
        setTextInput={setText}
        onSubmitEditing={(typed) => onSearch(typed.trim())}
        autoFocus={false}
      />
    </View>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  search: { paddingVertical: scaled(space[3]), backgroundColor: colors.white },
});
