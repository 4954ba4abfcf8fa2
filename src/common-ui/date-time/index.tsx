import type { StyleProp, TextStyle } from 'react-native';
import { scaled } from '@/core';
import { concatTestID } from '../helpers/testAttributes';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { LightTheme } from '../theme';
import { AppVectorIcons } from '../vector-icons';
import { DateField, type CommonFieldProps } from './DateField';
import type { DateTimeSheetProps } from './DateTimeSheet';
import { translate } from './texts';

export {
  DateTimePickerBottomSheet,
  DateTimePickerMode,
  type DateTimeSheetHandle,
} from './DateTimeSheet';
export { RangePicker, type DateRange } from './RangePicker';

export const IconDatePickerComponent = { DATE_OF_BIRTH: 'day_of_birth', DATE: 'date' } as const;

/** Nobody who looks for theirs begins at today. */
const aBirthday = new Date(2000, 0, 1);

const { colors, components } = LightTheme;
const { icons } = components;

type DateTimePickerProps = CommonFieldProps &
  Pick<DateTimeSheetProps, 'mode' | 'minimumDate' | 'maximumDate'> & {
    /** Hears of a day as its start. */
    onDateChange?: (chosen: Date) => void;
    labelStyle?: StyleProp<TextStyle>;
    icon?: (typeof IconDatePickerComponent)[keyof typeof IconDatePickerComponent];
    /** The picker's title; that of a birthday when there is none. */
    titleDrawer?: string;
  };

export function DateTimePicker({
  onDateChange,
  icon = IconDatePickerComponent.DATE,
  titleDrawer,
  disabled,
  testID = '',
  ...field
}: DateTimePickerProps) {
  const part = (role: string) => concatTestID(testID, role);
  const isBirthday = icon === IconDatePickerComponent.DATE_OF_BIRTH;
  return (
    <DateField
      {...field}
      disabled={disabled}
      editable={!disabled}
      startsAt={isBirthday ? aBirthday : undefined}
      icon={
        !isBirthday ? (
          withIconResizeHOC(icons.calendarDate, { s: 24 })
        ) : (
          <AppVectorIcons
            type="MaterialCommunityIcons"
            name="calendar-month-outline"
            size={scaled(24)}
            color={field.themeConfigs?.icon.color ?? colors.black60}
          />
        )
      }
      title={titleDrawer || translate('dateTime.dateOfBirth')}
      onChange={onDateChange}
      testIDs={{
        whole: testID || undefined,
        press: part('press'),
        field: part('text_input'),
        picker: part('picker_drawer'),
      }}
    />
  );
}

type TimePickerProps = CommonFieldProps &
  Pick<DateTimeSheetProps, 'minuteInterval'> & {
    minimumTime?: Date;
    maximumTime?: Date;
    onTimeChange?: (chosen: Date) => void;
  };

export function TimePicker({
  minimumTime,
  maximumTime,
  onTimeChange,
  testID = '',
  ...field
}: TimePickerProps) {
  return (
    <DateField
      {...field}
      mode="time"
      minimumDate={minimumTime}
      maximumDate={maximumTime}
      icon={withIconResizeHOC(icons.timePicker, { s: 24 })}
      title={translate('pickupTime')}
      onChange={onTimeChange}
      testIDs={{
        press: concatTestID(testID, 'time_picker'),
        picker: concatTestID(testID, 'picker_drawer'),
      }}
    />
  );
}
