import { StyleSheet } from 'react-native';
import { scaled, useRouteParams } from '@/core';
import { Container, Content, Header, LightTheme, RefreshControl, Text } from '@/common-ui';
import { SelectPaymentMethodWidget } from '@/domain/cards/SelectPaymentMethodWidget';
import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { OrderItemSelect } from '@/domain/paying/OrderItemSelect';
import { Panel, PanelLine } from '@/domain/paying/Panel';
import { PayBillSummarySkeleton, TicketConfirmationSkeleton } from '@/domain/paying/skeletons';
import { translate } from '@/domain/paying/texts';
import { YouWillPay, YouWillPaySkeleton } from '@/domain/paying/YouWillPay';
import { cardsFor } from '../transfer';
import { ReceiverPanel } from './ReceiverPanel';
import { type Confirmed, useTransferConfirmation } from './useTransferConfirmation';

const title = translate('payment.paymentConfirm.title');
const testID = 'transfer_confirmation';

function Confirmation(confirmed: Confirmed) {
  const { transfer, cards } = confirmed;
  const payment = useTransferConfirmation(confirmed);
  const { choices, figures, isAsking, isPaying, isRefreshing, refresh } = payment;
  return (
    <Container
      HeaderComponentContainer={<Header title={title} backButtonOnPress={payment.goBack} />}
      testID={testID}
    >
      <Content
        scrollEnabled
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        contentContainerStyle={styles.body}
      >
        <ReceiverPanel transfer={transfer} />
        <SelectPaymentMethodWidget
          cardList={cards}
          itemSelected={choices.card}
          onSelected={payment.chooseCard}
          touchable={!isPaying}
          testID={testID}
        />
        {isAsking ? (
          <PayBillSummarySkeleton />
        ) : (
          <Panel>
            <Text variants="h6">{translate('paymentConfirmation.summary')}</Text>
            {!!transfer.amount && (
              <OrderItemSelect
                title={translate('payment.paymentConfirm.subTotal')}
                amount={transfer.amount}
              />
            )}
            {!!figures?.fee && (
              <OrderItemSelect
                title={translate('payment.paymentConfirm.fee')}
                amount={figures.fee}
                valueTestID={`${testID}_fee`}
              />
            )}
            {!!figures && (
              <>
                <PanelLine />
                <OrderItemSelect
                  title={translate('paymentConfirmation.total')}
                  amount={figures.total}
                  styleText={styles.total}
                  styleTotalText={styles.total}
                  valueTestID={`${testID}_total`}
                />
              </>
            )}
          </Panel>
        )}
        {!!transfer.memo && (
          <Panel>
            <Text variants="h6">{translate('payment.paymentStatus.memo')}</Text>
            <Text variants="bodyLarge">{transfer.memo}</Text>
          </Panel>
        )}
      </Content>
      <YouWillPay
        shadow="none"
        total={figures?.total}
        loadingTotal={isAsking}
        loadingPayment={isPaying}
        onProcessPayment={() => void payment.pay()}
        testID={testID}
      />
    </Container>
  );
}

/** What a transfer comes to, and the button that sends it. */
export default function TransferConfirmationScreen() {
  const { transfer, sourceCard } = useRouteParams<'transferConfirmationScreen'>();
  const { cards: known, isWaiting, askAgain } = usePaymentCards();
  const cards = cardsFor(transfer.receiver, known, sourceCard);
  if (cards.length || !isWaiting)
    return (
      <Confirmation
        // Cards that come late are paid with as if they had been there.
        key={String(!!cards.length)}
        transfer={transfer}
        cards={cards}
        sourceCard={sourceCard}
        askCardsAgain={askAgain}
      />
    );
  return (
    <Container HeaderComponentContainer={<Header title={title} />}>
      <Content contentContainerStyle={styles.body}>
        <TicketConfirmationSkeleton />
      </Content>
      <YouWillPaySkeleton testID={testID} />
    </Container>
  );
}

const { fontWeights, sizes } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(sizes.horizontalPadding), padding: scaled(sizes.horizontalPadding) },
  total: { fontWeight: fontWeights.bold },
});
