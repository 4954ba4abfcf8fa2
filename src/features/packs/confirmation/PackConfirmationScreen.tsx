import { PointRedemptionDrawer } from '@/domain/discounts/PointRedemptionDrawer';
import { ProductInformationItem } from '@/domain/orders/ProductInformationItem';
import { OrderSummary } from '@/domain/paying/OrderSummary';
import { Panel } from '@/common-ui';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import type { Payer } from '@/domain/paying/useCardPayment';
import { WithPaymentCards } from '@/domain/paying/WithPaymentCards';
import { translate } from '../texts';
import { usePackConfirmation } from './usePackConfirmation';

const headerTitle = translate('buyProduct.orderConfirmation.title');
const testID = 'order_confirmation_by_linqo_zub';
const testIDs = {
  container: `${testID}_container`,
  content: `${testID}_content`,
  skeleton: `${testID}_skeleton_content`,
  foot: testID,
  footToCome: `${testID}_skeleton_payment`,
};

function Confirmation(payer: Payer) {
  const { pack, figures, points, isPaying, isRedeeming, setRedeeming, confirmation } =
    usePackConfirmation(payer);
  const currency = pack.currency?.currencyCode ?? undefined;
  const line = {
    title: pack.name,
    urlImage: pack.imageUrl,
    discountPrice: figures?.subTotal,
    quantity: 1,
  };
  return (
    <>
      <PaymentConfirmation
        {...confirmation}
        headerTitle={headerTitle}
        currency={currency}
        payee={
          <Panel>
            <ProductInformationItem
              cartItem={line}
              locale={{ currency }}
              testID={`${testID}_product_item`}
            />
          </Panel>
        }
        sum={
          figures ? (
            <OrderSummary
              subTotal={figures.subTotal}
              hasTax={false}
              // Points that are worth nothing would be given away.
              hasRedeemPoints={points.exchangeRate > 0}
              redeemPointsValue={figures.pointDiscount}
              total={figures.total}
              unitCurrency={currency}
              onPress={() => isPaying || setRedeeming(true)}
              testID={`${testID}_order_summary`}
            />
          ) : (
            <></>
          )
        }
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
  return (
    <WithPaymentCards headerTitle={headerTitle} testIDs={testIDs}>
      {(payer) => <Confirmation {...payer} />}
    </WithPaymentCards>
  );
}
