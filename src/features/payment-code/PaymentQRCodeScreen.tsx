import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Failed, Header, LightTheme, NoResultsFound, Panel } from '@/common-ui';
import { SelectPaymentMethodWidget } from '@/domain/cards/SelectPaymentMethodWidget';
import { CashierCode } from '@/domain/paying/CashierCode';
import { usePaymentQR } from './usePaymentQR';
import { translate } from './texts';

/** The member's own code, which a cashier scans to be paid. */
export default function PaymentQRCodeScreen() {
  const { cards, card, code, isAsking, askForCards, askAgain, choose } = usePaymentQR();
  return (
    <Container testID="payment_qr_screen">
      <Header title={translate('home.paymentShortCut.btnPaymentQR')} />
      <Content scrollEnabled contentContainerStyle={styles.body}>
        {card || isAsking ? (
          <>
            <Panel style={styles.code}>
              <CashierCode
                code={code}
                isAsking={isAsking}
                onAskAgain={askAgain}
                testID="payment_qr"
              />
            </Panel>
            <SelectPaymentMethodWidget cardList={cards} itemSelected={card} onSelected={choose} />
          </>
        ) : askForCards ? (
          <Failed retry={askForCards} />
        ) : (
          <NoResultsFound text={translate('noCardFound')} />
        )}
      </Content>
    </Container>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[4]) },
  code: { paddingVertical: scaled(space[6]) },
});
