import { useState } from 'react';
import type { Outcome } from '@/api';
import { Box, VStack } from '../box';
import { Content } from '../frame';
import { SkeletonPlaceholder } from '../loading';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import type { Page, PageAsked } from './pages';
import { RefreshControl } from './RefreshControl';
import { useItemsList } from './useItemsList';
import { VerticalList, type VerticalListProps } from './VerticalList';

export default {
  title: 'Lists/VerticalList',
  isScreen: true,
  notes: 'Pull it down, or reach its first button with the Tab key.',
};

type Payment = { id: number; month: string };
type Answer = Outcome<Page<Payment>>;

const months = ['December 2026', 'November 2026', 'October 2026'];
const { colors } = LightTheme;

const later = (answer: Answer, delay = 600) =>
  new Promise<Answer>((resolve) => setTimeout(() => resolve(answer), delay));
const failure: Answer = { kind: 'refused', failure: new Error('The server is resting') };

function pageOf({ pageIndex, pageSize }: PageAsked): Answer {
  const items = Array.from({ length: pageSize }, (_, index) => {
    const id = (pageIndex - 1) * pageSize + index;
    return { id, month: months[Math.floor(id / 12)] ?? 'Earlier' };
  });
  return { kind: 'accepted', result: { items, totalPages: 4 } };
}

const row = ({ id }: Payment) => (
  <Box rowAlignCenter justifyContent="space-between" padding="4" testID="row">
    <Text variants="bodyLarge">{`Payment ${id + 1}`}</Text>
    <Text variants="bodyLargeBold">$ 12.50</Text>
  </Box>
);
const skeleton = () => (
  <SkeletonPlaceholder style={{ padding: 16 }}>
    <SkeletonPlaceholder.Item height={20} />
  </SkeletonPlaceholder>
);

type PaymentsProps = Partial<VerticalListProps<Payment>> & {
  ask: (asked: PageAsked) => Promise<Answer>;
};

function Payments({ ask, ...rest }: PaymentsProps) {
  const list = useItemsList<Payment, PageAsked>({ ask, filters: {}, tell: () => undefined });
  return (
    <VerticalList
      list={list}
      renderItem={({ item }) => row(item)}
      renderSkeleton={skeleton}
      extensionProps={{ emptyString: 'No payments yet' }}
      {...rest}
    />
  );
}

export function Pages() {
  const [count, setCount] = useState(0);
  const [chosen, setChosen] = useState<number>();
  return (
    <Payments
      ask={(asked) => {
        if (asked.pageIndex === 1) setCount((before) => before + 1);
        return later(pageOf(asked));
      }}
      renderItem={({ item }) => (
        <Touchable onPress={() => setChosen(item.id + 1)}>{row(item)}</Touchable>
      )}
      ListHeaderComponent={
        <Text variants="caption" textAlignCenter testID="told">
          {`Loaded ${count} times, chosen: ${chosen ?? 'none'}`}
        </Text>
      }
    />
  );
}

/** Each page comes at the second try. */
export function Failing() {
  const [tried] = useState(() => new Set<number>());
  return (
    <Payments
      ask={(asked) => {
        const isFirstTry = !tried.has(asked.pageIndex);
        tried.add(asked.pageIndex);
        return later(isFirstTry ? failure : pageOf(asked), 100);
      }}
    />
  );
}

export const Groups = () => (
  <Payments
    ask={(asked) => later(pageOf(asked), 0)}
    groupOf={({ month }) => month}
    renderGroup={(month) => (
      <Box paddingHorizontal="4" paddingVertical="2" backgroundColor={colors.gray}>
        <Text variants="bodyBold">{month}</Text>
      </Box>
    )}
  />
);

export const Grid = () => (
  <Payments
    ask={(asked) => later(pageOf(asked), 0)}
    numColumns={2}
    renderItem={({ item: { id } }) => (
      <VStack center height={120} margin="2" backgroundColor={colors.gray} testID="row">
        <Text variants="bodyLarge">{`Picture ${id + 1}`}</Text>
      </VStack>
    )}
  />
);

export const FirstLoading = () => <Payments ask={() => later(failure, 1e9)} />;
export const Empty = () => (
  <Payments ask={() => later({ kind: 'accepted', result: { items: [], totalPages: 0 } }, 0)} />
);

/** What isn't a list is pulled in the same way. */
export function ScrollArea() {
  const [refreshing, setRefreshing] = useState(false);
  function refresh() {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 600);
  }
  return (
    <Content
      scrollEnabled
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    >
      <VStack center height={300} backgroundColor={colors.gray}>
        <Text variants="h5">$ 1,250.00</Text>
      </VStack>
    </Content>
  );
}
