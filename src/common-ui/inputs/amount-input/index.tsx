import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { TextInput, View } from 'react-native';
import { AppService, scaled } from '@/core';
import { keyboard } from '@/platform/keyboard';
import { os } from '@/platform/os';
import { makeTestAttributes } from '../../helpers/testAttributes';
import { useLatest } from '../../hooks/useLatest';
import { Text } from '../../text';
import { typeStyle } from '../../text/variants';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import type { NativeField } from '../field';
import { useNotedText } from '../field/typed';
import { ClearButton } from '../field/ClearButton';
import { FieldMessages, spokenState } from '../field/FieldMessages';
import { useAskedFocus, useFocus } from '../field/focus';
import { keepsFocus } from '../field/keepsFocus';
import { statusOf } from '../field/status';
import { shownAmount } from './amount';
import { DrawnAmount } from './DrawnAmount';
import { frameColors, styles } from './looks';
import type { AmountInputProps } from './types';
import { useAmountEntry } from './useAmountEntry';
import { translate } from '../texts';

export type { AmountInputProps };

/**
 * Money is typed as at a till: only digits, each entering at the right-hand end. What shows is a drawing of
 * the amount; the field that takes the keys is invisible and lies over it.
 */
export function AmountInput({
  value,
  onChangeValue,
  onChangeText,
  status: givenStatus = 'Normal',
  disabled = false,
  forceDecimalDigits: hasDecimals = true,
  precision = 2,
  delimiter = ',',
  separator = '.',
  maxLength = 18,
  maxValue = Infinity,
  minValue = 0,
  currency = AppService.instance.currency,
  autoFocus = true,
  focus = false,
  variant = 'h4',
  rightlabel,
  onRightLabelPress,
  disabledRightLabel = false,
  rightLabelStyle,
  leftAmountStyle,
  textInputStyle,
  overlayStyle,
  style,
  messageDescription,
  messageError,
  messageSuccess,
  placeholder,
  getInputRef,
  testID = '',
  ...native
}: AmountInputProps) {
  const field = useRef<NativeField>(null);
  const messagesId = useId();
  const { isFocused, focusHandlers, whole } = useFocus(field, native);
  const status = statusOf(givenStatus, disabled);
  const isDisabled = status === 'Disabled';
  const isEditable = !isDisabled && status !== 'Readonly';

  useNotedText(isEditable && !!Number(value));

  const rules = { precision, hasDecimals, delimiter, separator, maxLength, maxValue, minValue };
  const amountRules = { ...rules, canBeEmpty: !!rightlabel };
  const shown = shownAmount(value, amountRules);
  const entry = useAmountEntry(field, shown, amountRules, onChangeValue);
  const tellShown = useEffectEvent(() => hasDecimals && onChangeText?.(shown));
  useEffect(() => void tellShown(), [shown]);
  const attach = useLatest((drawn: NativeField | null) => {
    field.current = drawn;
    getInputRef?.(drawn);
  });

  useAskedFocus(field, focus || autoFocus, { isAskedAgain: focus });
  useEffect(() => keyboard.subscribe((height) => void (height === 0 && field.current?.blur())), []);

  const id = (role: string) => testID && `${testID}_${role}`;
  const type = typeStyle({ variants: variant });
  // The longest amount still is seen whole.
  const room = maxLength - (rightlabel?.length ?? 0);
  const fontSize = Number(type.fontSize) * Math.min(1, room / shown.length);
  const messages = { messageDescription, messageError, messageSuccess };
  const spoken = spokenState(messages, messagesId, {
    isWrong: status === 'Error',
    isDisabled,
  });

  return (
    <View {...whole}>
      <View
        style={[styles.frame, frameColors(status, isEditable, isFocused), style]}
        onStartShouldSetResponder={() => isEditable}
        onResponderRelease={() => field.current?.focus()}
        {...(testID && makeTestAttributes(testID))}
      >
        {!!currency && (
          <Text
            variants={variant}
            color={colors.placeholder}
            style={[styles.currency, leftAmountStyle]}
            testID={id('currency_text_input')}
          >
            {currency}
          </Text>
        )}
        <View style={[styles.amount, !currency && styles.first]}>
          <DrawnAmount
            shown={shown}
            placeholder={placeholder ?? (hasDecimals ? '0.00' : '0')}
            variant={variant}
            fontSize={fontSize}
            isDisabled={isDisabled}
            hasCursor={isFocused && isEditable}
            style={overlayStyle}
            testID={testID}
          />
          <TextInput
            accessibilityLabel={translate('inputs.amount', { currency })}
            keyboardType="number-pad"
            autoComplete="off"
            selectionColor={os() === 'ios' ? colors.black87 : colors.black38}
            {...spoken}
            {...native}
            ref={attach}
            value={shown}
            editable={isEditable}
            caretHidden
            allowFontScaling={false}
            underlineColorAndroid="transparent"
            onChange={entry.onChange}
            onChangeText={entry.onChangeText}
            onSelectionChange={entry.onSelectionChange}
            {...focusHandlers}
            style={[
              styles.typed,
              { fontFamily: type.fontFamily, fontSize: shown ? fontSize : type.fontSize },
              textInputStyle,
            ]}
            {...{ onPress: entry.moveCaretToEnd, onClick: entry.moveCaretToEnd }}
            {...(testID && makeTestAttributes(`${testID}_text_input_amount`))}
          />
        </View>
        {isFocused && isEditable && !!shown && (
          <View style={styles.clear} {...keepsFocus}>
            <ClearButton onPress={() => onChangeValue(null)} testID={id('text_input_icon')} />
          </View>
        )}
        {!!rightlabel && (
          <Touchable
            reach={scaled(12)}
            onPress={onRightLabelPress}
            disabled={disabledRightLabel || !onRightLabelPress}
            style={styles.right}
            {...keepsFocus}
          >
            <Text variants="bodyLargeBold" color={colors.primary100} style={rightLabelStyle}>
              {rightlabel}
            </Text>
          </Touchable>
        )}
      </View>
      <FieldMessages
        id={messagesId}
        testIDOf={(kind) => id(`text_input_message_${kind}`)}
        descriptionFirst
        {...messages}
      />
    </View>
  );
}

const { colors } = LightTheme;
