import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View } from 'react-native';
import { scaled, translate } from '@/core';
import { dateTimePicker } from '@/platform/date-time-picker';
import { concatTestID } from '../helpers/testAttributes';
import { useInsets } from '../helpers/insets';
import { useOnceDrawn } from '../hooks/useOnceDrawn';
import { Sheet, SheetHeader, type SheetHandle } from '../sheet';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { DrawnWheels } from './DrawnWheels';
import { limitsFor, nearest, type Limits, type Mode } from './moments';

export const DateTimePickerMode = { date: 'date', time: 'time' } as const;

export type DateTimeSheetHandle = { show(): void; hide(): void };

export type DateTimeSheetProps = Limits & {
  ref?: Ref<DateTimeSheetHandle>;
  /** Where the picker starts each time it is shown; now when there is none. */
  initValue?: Date | null;
  mode?: Mode;
  headerTxt?: string;
  /** Hears of a day as its start. */
  onDone?: (chosen: Date) => void;
  /** `hide` was called. */
  onCancel?: () => void;
  testID?: string;
};

/** The one picker of dates and times: the system's own dialog where it has one, else wheels in a sheet. */
export function DateTimePickerBottomSheet({
  ref,
  initValue,
  mode = 'date',
  headerTxt,
  onDone,
  onCancel,
  testID = '',
  ...given
}: DateTimeSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  const [value, setValue] = useState(() => new Date());
  const { bottom } = useInsets();
  const limits = limitsFor(mode, value, given);
  const { openDialog, Wheels } = dateTimePicker;
  const part = (role: string) => concatTestID(testID, role);

  useImperativeHandle(ref, () => ({
    show() {
      const wanted = initValue && !Number.isNaN(initValue.getTime()) ? initValue : new Date();
      const own = limitsFor(mode, wanted, given);
      const start = nearest(mode, wanted, own);
      if (openDialog)
        return openDialog({
          ...own,
          mode,
          value: start,
          // Not every dialog keeps to the limits.
          onDone: (chosen) => onDone?.(nearest(mode, chosen, limitsFor(mode, chosen, given))),
          testID: part('time_picker'),
        });
      setValue(start);
      sheet.current?.open();
    },
    hide() {
      onCancel?.();
      sheet.current?.close();
    },
  }));

  const finish = useOnceDrawn(() => {
    onDone?.(nearest(mode, value, limits));
    sheet.current?.close();
  });
  const picker = { ...limits, mode, value, onChange: setValue, testID: part('time_picker') };
  return (
    <Sheet
      ref={sheet}
      label={headerTxt}
      scrolls={false}
      header={
        <SheetHeader
          hasIconClose
          title={headerTxt}
          onClose={() => sheet.current?.close()}
          testIDs={{ close: part('close_button') }}
          right={
            <Text
              variants="h6"
              color={colors.primary}
              onPress={finish}
              style={{ padding: scaled(space[3]) }}
              testID={part('done_button')}
            >
              {translate('done')}
            </Text>
          }
        />
      }
    >
      {Wheels ? <Wheels {...picker} color={colors.black} /> : <DrawnWheels {...picker} />}
      <View style={{ height: bottom + scaled(sizes.horizontalPadding) }} />
    </Sheet>
  );
}

const { colors, sizes, space } = LightTheme;
