import { useState } from 'react';
import { playable, VStack } from '@/common-ui';
import { sampleCards } from '@/domain/samples';
import { Cashback } from './Cashback';
import { OrderSummary as PlainOrderSummary } from './OrderSummary';
import { PaymentConfirmation as PlainPaymentConfirmation } from './PaymentConfirmation';
import { PayBillSummarySkeleton, TicketConfirmationSkeleton } from './skeletons';
import { YouWillPay as PlainYouWillPay } from './YouWillPay';

export default { title: 'Paying/Confirmation' };

const PaymentConfirmation = playable(PlainPaymentConfirmation, {
  controls: {
    headerTitle: '',
    projectTitle: '',
    projectSubTitle1: '',
    projectSubTitle2: '',
    currency: 'BSD',
    total: 0,
    grandTotal: 0,
    isCashback: false,
    cashback: 0,
    memoText: '',
    isLoad: false,
    isPay: false,
  },
  actions: ['onProcessPayment'],
});
const OrderSummary = playable(PlainOrderSummary, {
  controls: {
    subTotal: 0,
    taxTotal: 0,
    hasTax: false,
    fee: 0,
    hasFee: false,
    couponsValue: 0,
    hasCoupon: false,
    giftCardsValue: 0,
    hasGiftCard: false,
    redeemPointsValue: 0,
    hasRedeemPoints: false,
    total: 0,
    unitCurrency: 'BSD',
    loading: false,
  },
});
const YouWillPay = playable(PlainYouWillPay, {
  controls: {
    title: '',
    total: 0,
    action: '',
    loadingTotal: false,
    loadingPayment: false,
    disabled: false,
  },
  actions: ['onProcessPayment'],
});

export function Whole() {
  const [card, setCard] = useState(sampleCards[0]);
  return (
    <PaymentConfirmation
      headerTitle="Gift Card Confirmation"
      projectTitle="Conch & Co. Gift Card"
      projectSubTitle1="BSD 25.00"
      projectSubTitle2="For Ben Knowles"
      cardList={sampleCards}
      itemSelected={card}
      onSelected={setCard}
      summary={[
        { title: 'Price', amount: 25 },
        { title: 'Fee', amount: 0.55 },
      ]}
      total={25.55}
      grandTotal={25.55}
      isCashback
      cashback={2}
      memoText="Happy birthday!"
    />
  );
}

export const Loading = () => <PaymentConfirmation headerTitle="Gift Card Confirmation" isLoad />;

export const Summary = () => (
  <VStack spacing="4">
    <OrderSummary subTotal={10} taxTotal={1} hasFee fee={1} total={12} />
    <OrderSummary
      subTotal={100}
      taxTotal={12}
      hasFee
      fee={0.55}
      hasCoupon
      couponsValue={12}
      hasGiftCard
      hasRedeemPoints
      isDisabledPointRedemption
      total={100.55}
    />
    <Cashback point={1500} />
    <PayBillSummarySkeleton />
    <TicketConfirmationSkeleton />
  </VStack>
);

export const Feet = () => (
  <VStack spacing="4">
    <YouWillPay total={12.5} />
    <YouWillPay loadingTotal />
    <YouWillPay />
    <YouWillPay total={12.5} loadingPayment />
  </VStack>
);
