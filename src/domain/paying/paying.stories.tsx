import { useState } from 'react';
import { VStack } from '@/common-ui';
import { sampleCards } from '@/domain/cards/sampleCards';
import { Cashback } from './Cashback';
import { OrderSummary } from './OrderSummary';
import { PaymentConfirmation } from './PaymentConfirmation';
import { PayBillSummarySkeleton, TicketConfirmationSkeleton } from './skeletons';
import { YouWillPay } from './YouWillPay';

export default { title: 'Paying/Confirmation' };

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
