import { useImperativeHandle, useRef, type PropsWithChildren, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  Button,
  LightTheme,
  RangePicker,
  SelectionChip,
  Sheet,
  SheetHeader,
  Text,
  type SheetHandle,
  useOnceDrawn,
} from '@/common-ui';
import { stateTitle } from '@/domain/transactions/kinds';
import { CardChip } from './CardChip';
import { CategoryField } from './CategoryField';
import { rangeOf, timeOptions } from './filter';
import { translate, type TextKey } from './texts';
import { useFilterSheet, type FilterSheetProps } from './useFilterSheet';

const statuses = [
  [undefined, () => translate('transactionCategory.all')],
  ['SUCCESS', () => stateTitle('completed')],
  ['PENDING', () => stateTitle('pending')],
  ['FAIL', () => stateTitle('failed')],
] as const;

const Part = ({ title, children }: PropsWithChildren<{ title: TextKey }>) => (
  <View style={styles.part}>
    <Text variants="bodyLargeBold" role="heading">
      {translate(title)}
    </Text>
    {children}
  </View>
);

/** What the history is narrowed to, chosen in peace and then applied at once. */
export function FilterSheet({ ref, ...props }: FilterSheetProps & { ref: Ref<SheetHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  const { filter, fault, cardToken, narrow, ...form } = useFilterSheet(props);
  const close = () => sheet.current?.close();
  const apply = useOnceDrawn(() => form.apply() && close());
  useImperativeHandle(ref, () => ({
    open() {
      form.restart();
      sheet.current?.open();
    },
    close,
  }));

  const { time, status } = filter;
  const today = new Date();
  return (
    <Sheet
      ref={sheet}
      height="full"
      label={translate('transaction.lbFilter')}
      header={
        <SheetHeader hasIconClose title={translate('transaction.lbFilter')} onClose={close} />
      }
      footer={
        <View style={styles.footer}>
          <Button
            type="secondary"
            text={translate('transaction.btnClearFilter')}
            onPress={form.clear}
            containerStyle={styles.button}
          />
          <Button text={translate('apply')} onPress={apply} containerStyle={styles.button} />
        </View>
      }
      testID="transaction_filter_sheet"
    >
      <View style={styles.parts}>
        {props.cards.length > 0 && (
          <Part title="transaction.lbPaymentMethod">
            <View style={styles.chips}>
              {props.cards.map((card, index) => (
                <CardChip
                  key={index}
                  card={card}
                  isChosen={card.tokenValue === cardToken}
                  onChoose={form.chooseCard}
                />
              ))}
            </View>
          </Part>
        )}
        <Part title="transaction.lbCategory">
          <CategoryField value={filter.category} onChange={(category) => narrow({ category })} />
        </Part>
        <Part title="transaction.lbTime">
          <View style={styles.chips}>
            {timeOptions().map((option) => (
              <SelectionChip
                key={option.title}
                text={option.title}
                focused={option.title === time.title}
                onPress={() => form.chooseTime(option)}
                style={styles.chip}
              />
            ))}
          </View>
          {time.isCustom && (
            <RangePicker
              ranges={rangeOf(time.period)}
              onChange={(range) => form.chooseRange(time, range)}
              fromMaximumDate={today}
              toMaximumDate={today}
              status={fault ? 'error' : 'normal'}
              messageError={fault}
            />
          )}
        </Part>
        <Part title="transaction.lbStatus">
          <View style={styles.chips}>
            {statuses.map(([wanted, title]) => (
              <SelectionChip
                key={wanted ?? ''}
                text={title()}
                focused={wanted === status}
                onPress={() => narrow({ status: wanted })}
                style={styles.chip}
              />
            ))}
          </View>
        </Part>
      </View>
    </Sheet>
  );
}

const { colors, shadows, space } = LightTheme;

const styles = StyleSheet.create({
  parts: { gap: scaled(space[2]), backgroundColor: colors.gray },
  part: { gap: scaled(space[3]), padding: scaled(space[4]), backgroundColor: colors.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(space[2]) },
  chip: { minWidth: scaled(80) },
  footer: {
    flexDirection: 'row',
    gap: scaled(space[3]),
    padding: scaled(space[4]),
    backgroundColor: colors.white,
    ...shadows[2],
  },
  button: { flex: 1 },
});
