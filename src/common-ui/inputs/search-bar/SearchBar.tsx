import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyboard } from '@/platform/keyboard';
import { withIconResizeHOC } from '../../icon/withIconResizeHOC';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import { TextInputBaseView, type FieldProps, type NativeField } from '../field';
import { filledConfig, searchConfig } from './looks';
import { translate } from '../texts';

/** What a caller can do with a search field that it holds a `ref` of. */
export type SearchField = { focus(): void; blur(): void };

export type SearchBarProps = Omit<FieldProps, 'status' | 'themeConfigs' | 'getInputRef'> & {
  ref?: Ref<SearchField>;
  /** A press on a field that isn't typed into: it then is one button. */
  onBodyPress?: () => void;
  /** Stands behind the clear button, in place of the microphone. */
  right?: ReactNode;
  showMicrophone?: boolean;
  onMicrophonePress?: () => void;
};

/**
 * The one search field. What is typed shows at once; whenever `value` changes, it becomes the text. While
 * it's left alone with a text in it, it shows that a search is in force.
 */
export function SearchBar({
  ref,
  value,
  onChangeText,
  placeholder = translate('search'),
  editable = false,
  onBodyPress,
  right,
  showMicrophone = false,
  onMicrophonePress,
  onFocus,
  onBlur,
  ...rest
}: SearchBarProps) {
  const field = useRef<NativeField>(null);
  const [text, setText] = useState(value ?? '');
  const [imposed, setImposed] = useState(value);
  const [isFocused, setFocused] = useState(false);
  if (value !== imposed) {
    setImposed(value);
    if (value !== undefined) setText(value);
  }
  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur() {
      field.current?.blur();
      keyboard.dismiss();
    },
  }));

  const isButton = !editable && !!onBodyPress;
  const microphone = showMicrophone && (
    <Touchable
      reach={10}
      aria-label={translate('inputs.searchByVoice')}
      onPress={onMicrophonePress}
    >
      {withIconResizeHOC(icons.microCustom, { s: 24, color: colors.grayscale60 })}
    </Touchable>
  );
  const bar = (
    <TextInputBaseView
      role="searchbox"
      returnKeyType="search"
      autoCapitalize="none"
      clearButtonMode="always"
      iconLeft={({ size, color }) => withIconResizeHOC(icons.searchBar, { s: size, color })}
      InputRightElement={right ?? microphone}
      {...rest}
      themeConfigs={text && !isFocused ? filledConfig : searchConfig}
      placeholder={placeholder}
      status={editable ? 'Normal' : 'Readonly'}
      isAction={isButton}
      getInputRef={(drawn) => void (field.current = drawn)}
      value={text}
      onChangeText={(typed) => {
        setText(typed);
        onChangeText?.(typed);
      }}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={() => {
        setFocused(false);
        onBlur?.();
      }}
    />
  );
  if (!isButton) return <View style={styles.bar}>{bar}</View>;
  return (
    <Touchable aria-label={text || placeholder} onPress={onBodyPress} reach={2} style={styles.bar}>
      {bar}
    </Touchable>
  );
}

const { colors, components } = LightTheme;
const { icons } = components;
const styles = StyleSheet.create({ bar: { width: '100%' } });
