import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showError } from '@/api';
import { NavigationService, scaled, setLastLocation, store, useRouteParams } from '@/core';
import {
  Container,
  Header,
  LightTheme,
  TextInputBase,
  useIsMounted,
  useWhenInFront,
  withIconResizeHOC,
} from '@/common-ui';
import { getPlaceDetail, type PlaceSuggestion } from '@/domain/places/placeCases';
import { PlaceSuggestions } from '@/domain/places/PlaceSuggestions';
import { usePlaceSuggestions } from '@/domain/places/usePlaceSuggestions';
import { translate } from './texts';

/** To choose the place around which merchants and people are looked for. */
export default function SetLocationScreen() {
  const [typed, setTyped] = useState('');
  const { search, ...found } = usePlaceSuggestions(typed);
  const [chosen, setChosen] = useState<PlaceSuggestion>();
  const isMounted = useIsMounted();
  const whenInFront = useWhenInFront();
  const { onChangeLocation } = useRouteParams<'setLocationScreen'>();

  async function choose(place: PlaceSuggestion) {
    const { reference, description } = place;
    if (!reference) return;
    setChosen(place);
    const outcome = await getPlaceDetail({ reference });
    if (!isMounted() || outcome.kind === 'overtaken') return;
    setChosen(undefined);
    if (outcome.kind !== 'accepted') showError(outcome);
    else if (outcome.result) {
      const location = { description: description ?? '', ...outcome.result };
      store.dispatch(setLastLocation(location));
      onChangeLocation?.(location);
      whenInFront(NavigationService.goBack);
    }
  }
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('setLocation.title')} />}
      hasSpaceGradient={false}
      style={styles.page}
    >
      <View style={styles.field}>
        <TextInputBase.WithLeftIcon
          variants="rounded"
          iconLeft={withIconResizeHOC(icons.locationPrimary, { s: 24 })}
          accessibilityLabel={translate('setLocation.searchLocationPlaceholder')}
          placeholder={translate('setLocation.searchLocationPlaceholder')}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={() => void search()}
          returnKeyType="search"
          autoFocus
        />
      </View>
      <PlaceSuggestions
        {...found}
        typed={typed}
        icon="locationCircle"
        chosen={chosen}
        onPress={(place) => void choose(place)}
      />
    </Container>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  field: { paddingHorizontal: scaled(space[4]), paddingVertical: scaled(space[2]) },
});
