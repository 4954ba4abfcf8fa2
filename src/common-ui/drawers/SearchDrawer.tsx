import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { SearchBar, type SearchBarProps } from '../inputs/search-bar';
import { LightTheme } from '../theme';

/** The search bar under a drawer's title. */
export const SearchDrawer = (props: SearchBarProps) => (
  <View style={styles.inset}>
    <SearchBar {...props} />
  </View>
);

const { space } = LightTheme;

const styles = StyleSheet.create({
  inset: {
    paddingHorizontal: scaled(space[4]),
    paddingBottom: scaled(space[3]),
  },
});
