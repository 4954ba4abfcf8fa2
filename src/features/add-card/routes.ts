import type { Routes } from '@/core';

type Photo = { base64: string; contentType: string; fileName: string };

/** What the camera has read of a credit card: its expiry as "03/2027", each check as "PASS" or "FAIL". */
export type ReadCard = {
  cardName: string;
  cardNum: string;
  cardExpiry: string;
  cvv: string;
  ocrFrontScreenCheck: string;
  ocrFrontPhotocopyCheck: string;
  ocrBackScreenCheck: string;
  ocrBackPhotocopyCheck: string;
};

declare module '@/core' {
  interface HandedOver {
    /** Nothing when the member types the card. */
    creditCardInformationScreen: {
      initCardInformation: ReadCard;
      frontSide?: Photo;
      backSide?: Photo;
    };
  }
  interface RouteParams {
    verifyCreditCardScreen: { cardToken: string };
  }
}

export const addCardRoutes: Routes = {
  addBankAccountScreen: { load: () => import('./bank-account/AddBankAccountScreen') },
  creditCardInformationScreen: {
    load: () => import('./credit-card/CreditCardInformationScreen'),
  },
  verifyCreditCardScreen: {
    load: () => import('./verification/VerifyCreditCardScreen'),
    recordOf: ({ cardToken }) => cardToken,
  },
};
