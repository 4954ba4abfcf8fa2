import { StyleSheet } from 'react-native';
import { showError } from '@/api';
import { NavigationService, scaled } from '@/core';
import { LightTheme, RefreshControl, useItemsList, VerticalList, WalletTabKeys } from '@/common-ui';
import { membersOnly } from '../membersOnly';
import { translate } from '../texts';
import { loadAllTickets } from './ticketCases';
import { SkeletonTicketItem, TicketItem } from './TicketItem';

/** The tickets that the member holds for what is still to come, and for what was. */
function TicketsTab() {
  const list = useItemsList({
    threadId: WalletTabKeys.tickets,
    ask: loadAllTickets,
    filters: { pageSize: 20 },
    renewOn: ['return'],
    // Who is on the way to an event is to know that a ticket may have changed.
    tell: (outcome) => showError(outcome),
  });
  return (
    <VerticalList
      list={list}
      keyExtractor={({ id }, index) => String(id ?? index)}
      renderItem={({ item }) => (
        <TicketItem
          ticket={item}
          onPress={({ id }) => NavigationService.navigate('ticketDetailScreen', { id: String(id) })}
        />
      )}
      renderSkeleton={() => <SkeletonTicketItem />}
      refreshControl={
        <RefreshControl
          refreshing={!list.isWaiting && list.manualRefreshing}
          onRefresh={list.reload}
          testID="ticket-list-refresh-control"
        />
      }
      extensionProps={{ emptyString: translate('ticket.noTicketFound') }}
      style={styles.list}
      contentContainerStyle={styles.rows}
      testID="ticket-list-container"
    />
  );
}

export default membersOnly(TicketsTab);

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray },
  rows: { paddingTop: scaled(space[4]) },
});
