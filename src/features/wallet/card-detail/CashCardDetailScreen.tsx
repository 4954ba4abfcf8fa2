import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  Button,
  Container,
  Content,
  Header,
  LightTheme,
  RefreshControl,
  withIconResizeHOC,
} from '@/common-ui';
import { CardItem } from '@/domain/cards/CardItem';
import { isCreditCard } from '@/domain/cards/cardRecord';
import { WalletItem } from '@/domain/cards/WalletItem';
import { TransactionList } from '@/domain/transactions/TransactionList';
import { translate } from '../texts';
import { PaymentShortcuts } from './PaymentShortcuts';
import { useCardDetail } from './useCardDetail';

/** One card: what it holds, what can be done with it, and what happened on it lately. */
export default function CashCardDetailScreen() {
  const { card, transactions, isBalanceLoading, refresh, leave, remove } = useCardDetail();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: new WalletItem(card).getNameOfAccountType() }}
      hasSpaceGradient={false}
      testID="cash_card_detail_screen"
    >
      <Content
        scrollEnabled
        refreshControl={
          <RefreshControl
            refreshing={!transactions.isWaiting && transactions.manualRefreshing}
            onRefresh={refresh}
          />
        }
      >
        <View style={styles.parts}>
          <CardItem
            card={card}
            interactionType="view"
            readOnly
            isBalanceLoading={isBalanceLoading}
            onRemoved={leave}
            testID="cash_card_detail"
          />
          <PaymentShortcuts cardInfo={card} />
          <TransactionList list={transactions} cardInfo={card} />
          {isCreditCard(card) && (
            <Button
              type="linked"
              iconLeading={withIconResizeHOC(icons.trashCartProductItem, {
                s: 24,
                color: colors.primary,
              })}
              text={translate('payment.removeCard.title')}
              onPress={() => void remove()}
              testID="cash_card_detail_remove"
            />
          )}
        </View>
      </Content>
    </Container>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({ parts: { gap: scaled(space[4]) } });
