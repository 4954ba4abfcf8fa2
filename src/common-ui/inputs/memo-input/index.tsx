import { useImperativeHandle, useRef, type Ref, type RefObject } from 'react';
import { View, type FocusEvent } from 'react-native';
import { getKeyboardHeight, store } from '@/core';
import { keyboard } from '@/platform/keyboard';
import type { AwareScrollView } from '../../frame';
import { TextInputBase, type TextInputBaseProps } from '../text-input-base';

/** What a screen that handles the focus itself can ask of the field. */
export type MemoField = { scrollToFocusedInput(event?: FocusEvent): void };

export type MemoInputProps = Pick<
  TextInputBaseProps,
  'placeholder' | 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'style' | 'variants' | 'testID'
> & {
  label?: string;
  /** Unless there is an `onFocus`: the field comes up above the keyboard by itself. */
  autoScrollToInputWhenFocused?: boolean;
  scrollViewRef?: RefObject<AwareScrollView | null>;
  inputRef?: Ref<MemoField>;
};

/** Until the keyboard is up, as high as it was the last time. */
const coveredHeight = () =>
  keyboard.height() || (store.exists() ? getKeyboardHeight(store.getState()) : 0);

/** The free words that go along with a payment. */
export function MemoInput({
  onFocus,
  style,
  autoScrollToInputWhenFocused = false,
  scrollViewRef,
  inputRef,
  ...field
}: MemoInputProps) {
  const area = useRef<View>(null);
  const scrollToFocusedInput = () =>
    scrollViewRef?.current?.scrollToFocusedInput(area.current, coveredHeight());
  useImperativeHandle(inputRef, () => ({ scrollToFocusedInput }));

  return (
    <View ref={area}>
      <TextInputBase.WithLabel
        {...field}
        isShowOptional
        multiline
        maxLength={250}
        style={[{ height: 68, paddingVertical: 14 }, style]}
        onFocus={onFocus ?? (autoScrollToInputWhenFocused ? scrollToFocusedInput : undefined)}
      />
    </View>
  );
}
