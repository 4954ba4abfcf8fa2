import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Header, LightTheme } from '@/common-ui';
import { SelectPaymentMethodWidget } from '@/domain/cards/SelectPaymentMethodWidget';
import { DiscountDrawers } from '@/domain/discounts/DiscountDrawers';
import { Cashback } from '@/domain/paying/Cashback';
import { PayBillSummarySkeleton } from '@/domain/paying/skeletons';
import { YouWillPay } from '@/domain/paying/YouWillPay';
import { translate } from '../texts';
import { MerchantInfo } from './MerchantInfo';
import { PaymentDetail } from './PaymentDetail';
import { useConfirm } from './useConfirm';

const looks = {
  byCode: {
    title: translate('payment.paymentConfirm.title'),
    detailID: 'payment_confirm',
  },
  atStore: {
    title: translate('paymentAtStore.confirm.title'),
    detailID: 'payment_confirm_summary',
  },
};

/** What a payment to a merchant comes to, and the button that pays it. */
export default function ConfirmScreen() {
  const payment = useConfirm();
  const { target, hasPicker, choices, figures, isAsking, isPaying, cashback } = payment;
  const total = figures?.grandTotal ?? choices.amount;
  const { title, detailID } = looks[hasPicker ? 'byCode' : 'atStore'];
  return (
    <Container
      HeaderComponentContainer={<Header title={title} backButtonOnPress={payment.goBack} />}
      testID="payment_confirm-screen-content"
    >
      <Content
        scrollEnabled
        contentContainerStyle={styles.body}
        testID="payment_confirm-screen-scrollview"
      >
        <MerchantInfo {...target.storeInfo} />
        {hasPicker && (
          <SelectPaymentMethodWidget
            cardList={payment.cards}
            itemSelected={choices.card}
            onSelected={payment.chooseCard}
            touchable={!isPaying}
            isShowSeparator={false}
            testID="enter_amount_screen_card_list"
          />
        )}
        {isAsking && hasPicker ? (
          <PayBillSummarySkeleton />
        ) : (
          <PaymentDetail
            choices={choices}
            figures={figures}
            isAsking={isAsking}
            discountPercent={target.storeInfo.storeDiscount}
            points={payment.points}
            onChoose={payment.setOpenDrawer}
            testID={detailID}
          />
        )}
        <Cashback point={cashback} testID="payment_confirm" />
      </Content>
      <YouWillPay
        total={figures?.grandTotal}
        hasDecimals
        loadingTotal={isAsking}
        loadingPayment={isPaying}
        onProcessPayment={() => void payment.pay()}
        testID="payment_confirm_you_will_pay"
      />
      {payment.openDrawer && (
        <DiscountDrawers
          open={payment.openDrawer}
          onDismiss={() => payment.setOpenDrawer('none')}
          merchantId={target.storeInfo.fkUser ?? -1}
          chosen={choices}
          total={total}
          points={{ ...payment.points, amount: total + (figures?.pointDiscount ?? 0) }}
          onChoose={payment.choose}
        />
      )}
    </Container>
  );
}

const { sizes } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(sizes.horizontalPadding), padding: scaled(sizes.horizontalPadding) },
});
