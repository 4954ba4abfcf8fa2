import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, useRouteParams } from '@/core';
import { Container, Divider, Header, LightTheme, useItemsList } from '@/common-ui';
import { getCardList } from '@/domain/cards/cardCases';
import { CardItemList } from '@/domain/cards/CardItemList';
import { CashAtStoreWidget } from '@/domain/cards/CashAtStoreWidget';
import { PaymentTargetInfoItem } from '@/domain/cards/PaymentTargetInfoItem';
import { AccountType } from '@/domain/cards/vocabulary';
import { translate } from './texts';

/** The accounts that take withdrawals. */
async function askForAccounts() {
  const outcome = await getCardList({ action: 'WITHDRAW' });
  if (outcome.kind !== 'accepted') return outcome;
  const items = outcome.result.filter(
    ({ accountType }) =>
      accountType !== AccountType.DEFAULT_CASH_CARD && accountType !== AccountType.SAND_DOLLAR_CARD,
  );
  return { ...outcome, result: { items, totalPages: 1 } };
}

const testID = 'payment_method_card_list';

/** Where the money of a card goes: to a bank account, or over a store's counter. */
export default function WithdrawCardListScreen() {
  const { initTargetCardLoadAtStore: sourceCard } = useRouteParams<'withdrawCardListScreen'>();
  const list = useItemsList({ ask: askForAccounts, filters: {}, renewOn: ['return'] });
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('payment.paymentMethod')} />}
      testID="withdraw_card_list"
    >
      <CardItemList
        list={list}
        interactionType="withdrawToBankAccount"
        targetCard={sourceCard}
        ListEmptyComponent={list.firstLoaded ? <></> : undefined}
        ListFooterComponent={
          <View style={styles.cash}>
            {(list.isWaiting || list.items.length > 0) && (
              <Divider testID={`${testID}_separator`} />
            )}
            {list.isWaiting ? (
              // Its place depends on the accounts: it must not move away from under a finger.
              <PaymentTargetInfoItem isLoading />
            ) : (
              <CashAtStoreWidget
                subText={translate('payment.cashAtStoreWithoutTenantDesc')}
                onPress={() => NavigationService.navigate('withdrawAmountInput', { sourceCard })}
                testID="withdraw_cash_at_store"
              />
            )}
          </View>
        }
        skeletonCount={1}
        testIDs={{ skeleton: 'skeleton' }}
        testID={testID}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ cash: { gap: scaled(LightTheme.space[4]) } });
