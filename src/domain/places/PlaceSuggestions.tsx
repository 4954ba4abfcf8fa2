import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import {
  Divider,
  LightTheme,
  Loading,
  NoResultsFound,
  Text,
  Touchable,
  VerticalList,
  withIconResizeHOC,
} from '@/common-ui';
import type { PlaceSuggestion } from './placeCases';

type PlaceSuggestionsProps = {
  /** What `usePlaceSuggestions` gives. */
  places: readonly PlaceSuggestion[];
  isSearching: boolean;
  /** What they were found with. It is marked in each. */
  typed?: string;
  icon?: 'locationCircle' | 'locationPrimary';
  /** The one that was pressed, while more is asked about it. */
  chosen?: PlaceSuggestion;
  onPress: (place: PlaceSuggestion) => void;
  testID?: string;
};

/** The places to choose from, under the field that is typed in. */
export function PlaceSuggestions({
  places,
  isSearching,
  typed = '',
  icon = 'locationPrimary',
  chosen,
  onPress,
  testID,
}: PlaceSuggestionsProps) {
  function insteadOfPlaces() {
    if (!typed.trim()) return null;
    return isSearching ? <Loading style={styles.waiting} /> : <NoResultsFound />;
  }
  return (
    <VerticalList
      data={places}
      search={places}
      keyExtractor={({ place_id }, index) => place_id ?? String(index)}
      renderItem={({ item }) => (
        <Suggestion
          place={item}
          typed={typed.trim()}
          icon={icon}
          isChosen={item === chosen}
          onPress={onPress}
        />
      )}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={insteadOfPlaces()}
      ListFooterComponent={places.length ? Divider : undefined}
      testID={testID}
    />
  );
}

type SuggestionProps = Required<Pick<PlaceSuggestionsProps, 'typed' | 'icon' | 'onPress'>> & {
  place: PlaceSuggestion;
  isChosen: boolean;
};

const Suggestion = memo(function Suggestion(props: SuggestionProps) {
  const { place, typed, icon, isChosen, onPress } = props;
  return (
    <Touchable onPress={() => onPress(place)} style={styles.row}>
      {withIconResizeHOC(components.icons[icon], { s: 24 })}
      <Text
        variants="bodyLarge"
        numberOfLines={1}
        textHighLight={typed}
        textHightLightStyle={styles.found}
        style={styles.name}
      >
        {place.description ?? ''}
      </Text>
      {isChosen && <Loading size="small" />}
    </Touchable>
  );
});

const { colors, components, fontConfig, space } = LightTheme;

const styles = StyleSheet.create({
  waiting: { marginTop: scaled(space[8]) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    minHeight: scaled(56),
    paddingHorizontal: scaled(space[4]),
  },
  name: { flex: 1 },
  found: { backgroundColor: colors.white, fontFamily: fontConfig.Figtree[700].normal },
});
