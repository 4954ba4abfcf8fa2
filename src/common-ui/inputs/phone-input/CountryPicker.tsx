import { useMemo, useState } from 'react';
import { translate, type CountryCode } from '@/core';
import { Drawer } from '../../drawers';
import { countryRows, foundRows, type CountryRow } from './countryRows';
import { useCountries } from './useCountries';

type CountryPickerProps = {
  visible?: boolean;
  /** Hears false whenever the sheet has closed. */
  setVisible?: (isVisible: boolean) => void;
  countrySelected?: CountryCode | null;
  setCountrySelected?: (country: CountryRow) => void;
  title?: string;
  /** For a form that asks for a country, not for its calling code. */
  displayOnlyCountryName?: boolean;
  /** Keeps the chosen country on top even when the search is for others. */
  alwayShowSelectedEvenSearch?: boolean;
  /** One point of the sheet stays in view while it is closed. */
  isAlwaysOpen?: boolean;
  testID?: string;
};

/** To pick a country by its name or its code. */
export function CountryPicker({
  visible = false,
  setVisible,
  countrySelected,
  setCountrySelected,
  title = translate('countries'),
  displayOnlyCountryName = false,
  alwayShowSelectedEvenSearch = false,
  isAlwaysOpen,
  testID = '',
}: CountryPickerProps) {
  const [keyword, setKeyword] = useState('');
  const countries = useCountries();
  const rows = useMemo(
    () => countryRows(countries, displayOnlyCountryName),
    [countries, displayOnlyCountryName],
  );

  return (
    <Drawer.SingleSelect<CountryRow>
      visible={visible}
      onDismiss={() => {
        setKeyword('');
        setVisible?.(false);
      }}
      title={title}
      data={foundRows(rows, keyword, countrySelected, { keepsChosen: alwayShowSelectedEvenSearch })}
      onSelect={setCountrySelected}
      searchBar={<Drawer.Search editable value={keyword} onChangeText={setKeyword} />}
      itemVariant="outline-only-bottom"
      isCountryCode
      isPaddingIcon
      isAlwaysOpen={isAlwaysOpen}
      testID={`${testID}_country_code`}
    />
  );
}
