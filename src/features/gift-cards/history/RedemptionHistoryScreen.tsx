import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DateValue, endOfDay, formatDate, readDate, scaled, startOfDay } from '@/core';
import {
  Container,
  type DateRange,
  Divider,
  Header,
  LightTheme,
  RangePicker,
  Text,
  useClock,
  useItemsList,
  VerticalList,
} from '@/common-ui';
import { boundsOf } from '@/domain/transactions/periods';
import { MonthHeader } from '@/domain/transactions/TransactionItem';
import { translate } from '../texts';
import { getGiftCardRedemptionHistory } from './historyCases';
import {
  type Redemption,
  RedemptionHistoryItem,
  RedemptionHistorySkeleton,
} from './RedemptionHistoryItem';

const monthOf = ({ transactionDate }: Redemption) =>
  formatDate(readDate(transactionDate as DateValue), 'MMMM YYYY');

/** Between two of a month. */
const Line = () => <Divider style={styles.line} />;

const testID = (part: string) => `RedemptionHistoryScreen_${part}`;

/** What the member has paid with gift cards, month by month, between two days. */
export default function RedemptionHistoryScreen() {
  const now = useClock(() => endOfDay(new Date()).getTime());
  const [today, setToday] = useState(() => new Date(now));
  const [{ startDate, endDate }, setRange] = useState<DateRange>({
    startDate: new Date(today.getFullYear(), today.getMonth(), today.getDate() - 31),
    endDate: today,
  });
  // Left open over midnight, what reaches up to today goes on doing so.
  if (now !== today.getTime()) {
    setToday(new Date(now));
    if (endDate?.getTime() === today.getTime()) setRange({ startDate, endDate: new Date(now) });
  }
  const days = {
    from: startOfDay(startDate ?? today).getTime(),
    to: endOfDay(endDate ?? today).getTime(),
  };
  const list = useItemsList({
    ask: getGiftCardRedemptionHistory,
    filters: { ...boundsOf(days, today), pageSize: 20 },
  });
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('redemptionHistory.title') }}
      testID={testID('container')}
    >
      <VerticalList
        list={list}
        groupOf={monthOf}
        renderGroup={(month) => <MonthHeader month={month} />}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => (
          <RedemptionHistoryItem item={item} testID={testID('redemptionItem')} />
        )}
        renderSkeleton={() => <RedemptionHistorySkeleton />}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={
          <View style={styles.range}>
            <Text variants="bodyLargeBold">{translate('redemptionHistory.dateRange')}</Text>
            <RangePicker
              key={today.getTime()}
              ranges={{ startDate, endDate }}
              onChange={setRange}
              fromMaximumDate={endDate ?? today}
              toMinimumDate={startDate ?? today}
              toMaximumDate={today}
            />
          </View>
        }
        extensionProps={{ emptyString: translate('redemptionHistory.noTransactionFound') }}
        testIDs={{ skeleton: testID('skeleton'), empty: testID('listEmpty') }}
        testID={testID('redemptionList')}
      />
    </Container>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  range: { gap: scaled(space[2]), padding: scaled(space[4]) },
  line: { marginLeft: scaled(space[20]) },
});
