import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { PointRedemptionDrawer } from '@/domain/discounts/PointRedemptionDrawer';
import { ProductInformationItem } from '@/domain/orders/ProductInformationItem';
import { OrderSummary } from '@/domain/paying/OrderSummary';
import { Panel } from '@/domain/paying/Panel';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { translate } from '../texts';
import { type Confirmed, usePackConfirmation } from './usePackConfirmation';

const headerTitle = translate('buyProduct.orderConfirmation.title');
const testID = 'order_confirmation_by_linqo_zub';
const testIDs = {
  container: `${testID}_container`,
  content: `${testID}_content`,
  skeleton: `${testID}_skeleton_content`,
  foot: testID,
};

function Confirmation(confirmed: Confirmed) {
  const { pack, figures, points, isRedeeming, setRedeeming, ...payment } =
    usePackConfirmation(confirmed);
  const line = {
    title: pack.name,
    urlImage: pack.imageUrl,
    discountPrice: figures?.subTotal,
    quantity: 1,
  };
  return (
    <>
      <PaymentConfirmation
        headerTitle={headerTitle}
        payee={
          <Panel>
            <ProductInformationItem cartItem={line} testID={`${testID}_product_item`} />
          </Panel>
        }
        cardList={confirmed.cards}
        itemSelected={payment.choices.card}
        onSelected={payment.chooseCard}
        sum={
          figures ? (
            <OrderSummary
              subTotal={figures.subTotal}
              hasTax={false}
              // Points that are worth nothing would be given away.
              hasRedeemPoints={points.exchangeRate > 0}
              redeemPointsValue={figures.pointDiscount}
              total={figures.total}
              onPress={() => payment.isPaying || setRedeeming(true)}
              testID={`${testID}_order_summary`}
            />
          ) : (
            <></>
          )
        }
        grandTotal={figures?.total}
        isRefresh={payment.isRefreshing}
        onRefresh={payment.refresh}
        isAsking={payment.isAsking}
        isPay={payment.isPaying}
        onProcessPayment={() => void payment.pay()}
        testIDs={testIDs}
      />
      {isRedeeming !== undefined && (
        <PointRedemptionDrawer
          {...points}
          visible={isRedeeming}
          onDismiss={() => setRedeeming(false)}
        />
      )}
    </>
  );
}

/** What a pack comes to, with what points take off it, and the button that buys it. */
export default function PackConfirmationScreen() {
  const { cards, isWaiting, askAgain } = usePaymentCards();
  if (!cards.length && isWaiting)
    return <PaymentConfirmation headerTitle={headerTitle} isLoad testIDs={testIDs} />;
  // Cards that come late are paid with as if they had been there.
  return <Confirmation key={String(!!cards.length)} cards={cards} askCardsAgain={askAgain} />;
}
