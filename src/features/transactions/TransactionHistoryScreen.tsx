import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { scaled, type TabScreenProps } from '@/core';
import {
  Container,
  getConfigurableColor,
  Header,
  IconButton,
  LightTheme,
  VerticalList,
  type SheetHandle,
} from '@/common-ui';
import {
  MonthHeader,
  monthOf,
  TransactionItem,
  TransactionSkeleton,
} from '@/domain/transactions/TransactionItem';
import { CardChips } from './CardChips';
import { FilterSheet } from './FilterSheet';
import { translate } from './texts';
import { useTransactionHistory } from './useTransactionHistory';

/** Where a member's money went, card by card and month by month. */
export default function TransactionHistoryScreen({ asTabLayout }: Partial<TabScreenProps>) {
  const history = useTransactionHistory();
  const { cards, isWaitingForCards, cardToken, cardTitle, transactions, isNarrowed } = history;
  const filterSheet = useRef<SheetHandle>(null);

  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: translate('more.transactionHistory'),
        showBackButton: !asTabLayout,
        rightActionComponent: (
          <IconButton
            icon={LightTheme.components.icons.filterCustom}
            iconColor={getConfigurableColor(LightTheme)}
            accessibilityLabel={translate('transaction.lbFilter')}
            disabled={isWaitingForCards}
            badge={isNarrowed && !isWaitingForCards}
            badgeStyle={styles.badge}
            onPress={() => filterSheet.current?.open()}
            testID="transaction_filter"
          />
        ),
      }}
      hasSpaceGradient={false}
      testID="transaction_history"
    >
      <CardChips
        cards={cards}
        isWaiting={isWaitingForCards}
        chosen={cardToken}
        onChoose={history.chooseCard}
      />
      <VerticalList
        // Another choice is read from its top.
        key={transactions.threadId}
        list={transactions}
        // What is remembered says that it is being looked up again.
        refreshing={transactions.firstLoaded && transactions.isRefreshing}
        keyExtractor={({ tranasctionId }, index) => tranasctionId ?? String(index)}
        groupOf={monthOf}
        renderGroup={(month) => <MonthHeader month={month} />}
        renderItem={({ item }) => (
          <TransactionItem data={item} cardToken={cardToken} cardTitle={cardTitle} />
        )}
        renderSkeleton={(index) => <TransactionSkeleton index={index} />}
        ItemSeparatorComponent={null}
        extensionProps={{ emptyString: translate('transaction.noResults') }}
      />
      <FilterSheet
        ref={filterSheet}
        cards={cards}
        cardToken={cardToken}
        filter={history.filter}
        onApply={history.apply}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  badge: { top: scaled(8), right: scaled(8), backgroundColor: LightTheme.colors.error },
});
