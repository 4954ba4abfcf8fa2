import { useRoute } from '@react-navigation/native';

/** Screens and parts that go by names of their own. */
const own: Partial<Record<string, Partial<Record<string, string>>>> = {
  payBillDetailsScreen: {
    screen: 'pay_bill_details',
    merchantLogo: 'merchant_logo',
    accountNumberInput: 'bill_number',
    amountInput: 'amount',
    memoInput: 'memo',
    submitButton: 'submit_button',
  },
  payBillConfirmationScreen: {
    screen: 'ConfirmationScreen',
    skeleton: 'container_skeleton',
    submitButton: 'pay_button',
  },
  payBillCourtCheckScreen: {
    screen: 'PAY_BILL_COURT_CHECK_TEST_ID',
    merchantLogo: 'merchant_logo',
    accountNumberInput: 'case_number',
    submitButton: 'submit_button',
  },
  payBillCourtPaymentDetailsScreen: {
    screen: 'PAY_BILL_COURT_PAYMENT_DETAILS_TEST_ID',
    merchantLogo: 'merchant_logo',
    amountInput: 'amount',
    memoInput: 'memo',
    submitButton: 'submit_button',
  },
  payBillCourtPaymentConfirmationScreen: {
    screen: 'PAY_BILL_COURT_PAYMENT_CONFIRMATION_TEST_ID',
    submitButton: 'pay_button',
  },
  bahamasCablePaymentDetailsScreen: { submitButton: 'submutButton' },
  billPayAlivBillDetails: {
    merchantLogo: 'merchantInfomerchantLogo',
    merchantName: 'merchantInfomerchantName',
    submitButton: 'submit',
  },
  billPayAlivPaymentDetails: {
    merchantLogo: 'merchantmerchantLogo',
    merchantName: 'merchantmerchantName',
    submitButton: 'submit',
    accountNumberInfo: 'userInfo',
  },
  billPayAlivConfirmation: { submitButton: 'conductPayment', memoText: 'memo' },
};

/** The test ids of the open route's screen: one screen serves several billers. */
export function useTestIDs() {
  const { name } = useRoute();
  const names = own[name];
  const screen = names?.screen ?? name.charAt(0).toUpperCase() + name.slice(1);
  return (part: string) => `${screen}_${names?.[part] ?? part}`;
}
