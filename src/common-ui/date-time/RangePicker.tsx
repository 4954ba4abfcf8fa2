import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { endOfDay, formatDate, scaled, scaledSize, StandardValidationRules } from '@/core';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { FieldMessages } from '../inputs/field/FieldMessages';
import { statusOf, type AnyStatus } from '../inputs/field/status';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { DateTimePickerBottomSheet, type DateTimeSheetHandle } from './DateTimeSheet';
import { translate } from './texts';

/** From the start of the first day to the end of the last, on the member's calendar. */
export type DateRange = { startDate?: Date; endDate?: Date };

type RangePickerProps = {
  /** What it starts with: it then keeps the range itself. */
  ranges?: DateRange;
  /** Hears of the whole range: at the start and after every change. */
  onChange?: (range: DateRange) => void;
  status?: AnyStatus;
  messageError?: string;
  fromMinimumDate?: Date;
  fromMaximumDate?: Date;
  toMinimumDate?: Date;
  toMaximumDate?: Date;
};

/** Two days and all between them. Its caller keeps them in order, through the limits. */
export function RangePicker({
  ranges = {},
  onChange,
  status: givenStatus = 'Normal',
  messageError,
  fromMinimumDate,
  fromMaximumDate,
  toMinimumDate,
  toMaximumDate,
}: RangePickerProps) {
  const [range, setRange] = useState(ranges);
  const tell = useEffectEvent(() => onChange?.(range));
  useEffect(() => void tell(), [range]);

  const status = statusOf(givenStatus);
  const isLocked = status === 'Disabled' || status === 'Readonly';
  const isEmpty = !range.startDate && !range.endDate;
  const half = { isLocked, isGrey: status === 'Disabled' };

  return (
    <View>
      {status === 'Readonly' && isEmpty ? (
        <View style={styles.nothing}>
          <Text variants="bodyLarge">--</Text>
        </View>
      ) : (
        <View style={[styles.frame, isLocked && styles.locked, status === 'Error' && styles.wrong]}>
          <Half
            {...half}
            name={translate('dateTime.from')}
            value={range.startDate}
            minimumDate={fromMinimumDate}
            maximumDate={fromMaximumDate}
            onChange={(startDate) => setRange({ ...range, startDate })}
          />
          <View style={styles.between} />
          <Half
            {...half}
            name={translate('dateTime.to')}
            value={range.endDate}
            minimumDate={toMinimumDate}
            maximumDate={toMaximumDate}
            onChange={(last) => setRange({ ...range, endDate: endOfDay(last) })}
          />
        </View>
      )}
      <FieldMessages messageError={messageError} />
    </View>
  );
}

type HalfProps = {
  name: string;
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  isLocked: boolean;
  isGrey: boolean;
  onChange: (day: Date) => void;
};

function Half({ name, value, isLocked, isGrey, onChange, ...limits }: HalfProps) {
  const picker = useRef<DateTimeSheetHandle>(null);
  const text = value && formatDate(value, StandardValidationRules.date.format);
  return (
    <>
      <Touchable
        disabled={isLocked}
        aria-label={[name, text].filter(Boolean).join(', ')}
        onPress={() => picker.current?.show()}
        style={styles.half}
      >
        <Text
          variants="bodyLarge"
          color={isGrey || !text ? colors.placeholder : colors.black87}
          numberOfLines={1}
          style={styles.text}
        >
          {text || name}
        </Text>
        {withIconResizeHOC(components.icons.calendarDate, { s: 24 })}
      </Touchable>
      <DateTimePickerBottomSheet
        {...limits}
        ref={picker}
        initValue={value}
        headerTxt={translate('date')}
        onDone={onChange}
      />
    </>
  );
}

const { borderWidths, colors, components, radius, space } = LightTheme;
const { input } = colors;
const minHeight = scaledSize.verticalScale(48);

const styles = StyleSheet.create({
  nothing: { minHeight, justifyContent: 'center' },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight,
    borderWidth: borderWidths.tiny,
    borderColor: colors.black12,
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.background,
  },
  locked: { backgroundColor: input.disabled.backgroundColor },
  wrong: { borderColor: colors.error, backgroundColor: input.error.backgroundColor },
  between: { width: 1, height: scaled(space[6]), backgroundColor: colors.black12 },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    minHeight: minHeight - 2 * borderWidths.tiny,
    paddingHorizontal: scaled(space[3]),
  },
  text: { flex: 1 },
});
