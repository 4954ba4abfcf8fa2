import { useRef, useState, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { DateFormat, formatDate, StandardValidationRules } from '@/core';
import { keyboard } from '@/platform/keyboard';
import { makeTestAttributes } from '../helpers/testAttributes';
import type { Focusable } from '../inputs/field';
import { FieldLabel } from '../inputs/field/FieldLabel';
import { usePressedField } from '../inputs/field/focus';
import type { FieldConfig } from '../inputs/field/looks';
import { statusOf, type AnyStatus } from '../inputs/field/status';
import { TextInputBase } from '../inputs/text-input-base';
import { Touchable } from '../touchable';
import {
  DateTimePickerBottomSheet,
  type DateTimeSheetHandle,
  type DateTimeSheetProps,
} from './DateTimeSheet';

/** What a field for a date and one for a time have in common. */
export type CommonFieldProps = {
  value?: Date | null;
  label?: string;
  placeholder?: string;
  disabled?: boolean;
  status?: AnyStatus;
  messageError?: string;
  /** Something was chosen: whether that is right can be said now. */
  onBlur?: () => void;
  getInputRef?: (field: Focusable | null) => void;
  themeConfigs?: FieldConfig;
  testID?: string;
};

type DateFieldProps = CommonFieldProps &
  Pick<DateTimeSheetProps, 'mode' | 'minimumDate' | 'maximumDate' | 'minuteInterval'> & {
    labelStyle?: StyleProp<TextStyle>;
    editable?: boolean;
    icon: ReactNode;
    /** Where the picker starts as long as nothing is chosen: now when left out. */
    startsAt?: Date;
    title: string;
    onChange?: (chosen: Date) => void;
    testIDs: { whole?: string; press: string; field?: string; picker: string };
  };

/** The screen has the keyboard's room again by then. */
const afterKeyboard = 100;

const timeOf = (value?: Date | null) => value?.getTime() ?? NaN;

/** A field that is pressed to pick what it shows. */
export function DateField({
  value,
  label,
  labelStyle,
  placeholder,
  disabled = false,
  editable,
  status: givenStatus = 'Normal',
  messageError,
  onBlur,
  getInputRef,
  themeConfigs,
  icon,
  startsAt,
  title,
  mode = 'date',
  onChange,
  testIDs,
  ...limits
}: DateFieldProps) {
  const picker = useRef<DateTimeSheetHandle>(null);
  const status = statusOf(givenStatus);
  const ref = usePressedField(getInputRef, status);
  // What was picked shows at once; whatever the caller then passes takes its place.
  const [given, setGiven] = useState(value);
  const [shown, setShown] = useState(value);
  if (!Object.is(timeOf(given), timeOf(value))) {
    setGiven(value);
    setShown(value);
  }
  const pattern = mode === 'time' ? DateFormat.HHMMA : StandardValidationRules.date.format;
  const text = shown ? formatDate(shown, pattern) : '';

  function open(): void {
    if (!keyboard.height()) return picker.current?.show();
    keyboard.dismiss();
    setTimeout(() => picker.current?.show(), afterKeyboard);
  }

  return (
    <View style={column} testID={testIDs.whole}>
      {!!label && <FieldLabel label={label} labelStyle={labelStyle} />}
      <Touchable
        ref={ref}
        disabled={disabled || status === 'Disabled' || status === 'Readonly'}
        onPress={open}
        {...makeTestAttributes(testIDs.press)}
        aria-label={[label, text || placeholder, messageError].filter(Boolean).join(', ')}
      >
        <TextInputBase.WithRightIcon
          isAction
          editable={editable}
          status={status}
          placeholder={placeholder}
          value={text}
          messageError={messageError}
          iconRight={icon}
          {...(themeConfigs && { themeConfigs })}
          testID={testIDs.field}
        />
      </Touchable>
      <DateTimePickerBottomSheet
        {...limits}
        ref={picker}
        initValue={shown ?? startsAt}
        mode={mode}
        headerTxt={title}
        onDone={(chosen) => {
          setShown(chosen);
          onChange?.(chosen);
          onBlur?.();
        }}
        testID={testIDs.picker}
      />
    </View>
  );
}

const column = { width: '100%' } as const;
