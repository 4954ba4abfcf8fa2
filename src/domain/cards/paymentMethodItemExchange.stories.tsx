import { LightTheme, playable } from '@/common-ui';
import { PaymentMethodItemExchange as PlainPaymentMethodItemExchange } from './PaymentMethodItemExchange';

export default { title: 'Cards/PaymentMethodItemExchange' };

const PaymentMethodItemExchange = playable(PlainPaymentMethodItemExchange, {
  controls: { title: 'Exchange', fromCurrency: 'COP', toCurrency: 'USD', disabled: false },
});

const own = { onPress: () => undefined, testID: 'exchange' };

export const Exchange = () => <PaymentMethodItemExchange {...own} />;
export const OwnLook = () => (
  <PaymentMethodItemExchange
    {...own}
    title="Change back"
    icon={LightTheme.components.icons.transactionIconCustom}
    backgroundImage="bg-payment-method-points"
  />
);
