import { translatorOf } from '@/core';

export const translate = translatorOf({
  phoneTopUp: {
    prepaid: {
      prepaidTopUp: 'Prepaid Top Up',
      phonePlan: 'Phone Plan',
      provider: 'Provider',
      noProvider: 'No provider found',
      phoneNumber: 'Phone Number',
      enterPhoneNumber: 'Enter Phone Number',
      me: 'Me',
      amount: 'Amount',
    },
    selectPlan: {
      title: 'Select Your Plan',
      noPlan: 'No plan found',
      currentPlanTitle: 'Buy Plan to Start Now',
      currentPlanDescription: 'Buying a new plan will cancel and replace your current plan.',
      futurePlanTitle: 'Buy Future Plan',
      futurePlanDescription: 'Buying this future plan will start when your current plan expires.',
    },
    confirmation: {
      title: 'Confirmation',
      prepaidTopUp: 'Prepaid Top-up',
      subtotal: 'Subtotal',
      currentDebt: 'Loan Balance',
      grandTotal: 'Grand Total',
    },
  },
});
