import type { Routes } from '@/core';
import type { PreviewPictureSide, TakePictureSide } from './capture/sides';

declare module '@/core' {
  interface HandedOver {
    /** Opens the vendor's screens, once. */
    kycDocumentInstructionScreen: { token: string };
  }
  interface RouteParams {
    kycBenefitsScreen: { kycStatus?: string; fromRegisterRoute?: boolean };
    takeDocumentScreen: { takePictureSide?: TakePictureSide };
    documentPreviewScreen: { previewPictureSide?: PreviewPictureSide };
  }
}

export const identityRoutes: Routes = {
  kycBenefitsScreen: {
    isHeld: true,
    load: () => import('./benefits/KYCBenefitsScreen'),
    leadsTo: ['documentInstructionStep'],
  },
  documentInstructionStep: {
    load: () => import('./capture/DocumentInstructionStep'),
    leadsTo: ['takeDocumentScreen', 'documentPreviewScreen'],
  },
  faceInstructionStep: { load: () => import('./capture/FaceInstructionStep') },
  takeDocumentScreen: { load: () => import('./capture/TakeDocumentScreen') },
  documentPreviewScreen: {
    load: () => import('./capture/DocumentPreviewScreen'),
    leadsTo: ['generalInformationStep'],
  },
  generalInformationStep: {
    load: () => import('./GeneralInformationScreen'),
    leadsTo: ['kycResultScreen'],
  },
  kycResultScreen: { load: () => import('./result/KYCResultScreen') },
  resubmitKycStep: { load: () => import('./resubmission/ResubmitKycScreen') },
  kycGeneralInfoScreen: {
    load: () => import('./vendor/KYCGeneralInfoScreen'),
    leadsTo: ['kycDocumentInstructionScreen'],
  },
  kycDocumentInstructionScreen: {
    load: () => import('./vendor/KYCDocumentInstructionScreen'),
    leadsTo: ['kycVerifyCompleteScreen'],
  },
  kycVerifyCompleteScreen: { load: () => import('./result/KYCVerifyCompleteScreen') },
  accountLimitScreen: {
    load: () => import('./limits/AccountLimitScreen'),
    recordOf: ({ cardInfo }) => cardInfo.tokenValue,
  },
};
