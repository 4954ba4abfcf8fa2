import { StyleSheet } from 'react-native';
import { convertToNumberSafely as number, NavigationService, scaled, useRouteParams } from '@/core';
import { Container, Content, Failed, Header, LightTheme } from '@/common-ui';
import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { YouWillPaySkeleton } from '@/domain/paying/YouWillPay';
import { translate } from '../texts';
import { Order } from './Order';
import { OrderConfirmationSkeleton } from './OrderConfirmationSkeleton';
import { useShipping } from './useShipping';

const testID = 'order_confirmation';

/** Where a member pays for one cart, and says how it gets home. */
export default function OrderConfirmationScreen() {
  const { cart } = useRouteParams<'orderConfirmationScreen'>();
  const shipping = useShipping();
  const paymentCards = usePaymentCards(number(cart.merchant?.idPlims) || undefined);
  function body() {
    if (paymentCards.isWaiting)
      return (
        <>
          <Content contentContainerStyle={styles.body}>
            <OrderConfirmationSkeleton testID={`${testID}_skeleton_content`} />
          </Content>
          <YouWillPaySkeleton testID={`${testID}_skeleton_payment`} />
        </>
      );
    return paymentCards.hasFailed && !paymentCards.cards.length ? (
      <Failed retry={paymentCards.askAgain} />
    ) : (
      <Order cart={cart} shipping={shipping} paymentCards={paymentCards} />
    );
  }
  return (
    <Container
      HeaderComponentContainer={
        <Header
          title={translate('buyProduct.orderConfirmation.title')}
          backButtonOnPress={() => {
            shipping.forget();
            NavigationService.goBack();
          }}
          testID={`${testID}_header`}
        />
      }
    >
      {body()}
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { padding: scaled(LightTheme.sizes.horizontalPadding) },
});
