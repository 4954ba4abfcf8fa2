import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { useOnceDrawn } from '../../hooks/useOnceDrawn';
import { withIconResizeHOC } from '../../icon/withIconResizeHOC';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import { SearchBar } from './SearchBar';
import { translate } from '../texts';

type SearchBarV2Props = {
  /** The caller holds the text. */
  textInput?: string;
  setTextInput: (text: string) => void;
  onSubmitEditing: (text: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  /** Where a code can be scanned instead of searching. */
  onScan?: () => void;
  testID?: string;
};

/** A search row on a screen of its own, above what it searches. */
export function SearchBarV2({
  textInput = '',
  setTextInput,
  onSubmitEditing,
  placeholder,
  autoFocus = true,
  onScan,
  testID,
}: SearchBarV2Props) {
  const search = useOnceDrawn(() => onSubmitEditing(textInput));
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <SearchBar
          editable
          placeholder={placeholder}
          value={textInput}
          onChangeText={setTextInput}
          onSubmitEditing={search}
          autoFocus={autoFocus}
          style={styles.round}
          testID={testID && `${testID}/input`}
        />
      </View>
      {onScan && (
        <Touchable
          aria-label={translate('inputs.scan')}
          onPress={onScan}
          reach={3}
          style={styles.scan}
        >
          {withIconResizeHOC(icons.scanCustom, { s: 24, color: colors.grayscale60 })}
        </Touchable>
      )}
    </View>
  );
}

const { borderWidths, colors, components, sizes, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    height: scaledSize.verticalScale(40),
    paddingHorizontal: scaled(sizes.horizontalPadding),
  },
  field: { flex: 1 },
  round: { borderRadius: borderWidths.massive * 2 },
  scan: {
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: scaled(space[3]),
    borderWidth: borderWidths.tiny,
    borderColor: colors.grayscale12,
    borderRadius: 999,
  },
});
