import { translatorOf } from '@/core';

export const translate = translatorOf({
  quorra: {
    allCauses: { empty: 'No project found' },
    projectDetails: {
      viewProtocol: 'View Protocol',
      projectSummary: 'Project Summary',
      coBenefits: 'Co-Benefits',
      fund: 'Fund',
    },
    protocol: { title: 'Protocol' },
    fundImmediately: { title: 'Fund Immediately', amount: 'Amount' },
    confirmation: {
      title: 'Confirmation',
      subtotal: 'Subtotal',
      ownerName: 'by {{ownerName}}',
    },
    funded: '{{percent}}% funded',
  },
  validationMessages: { standard108: '{{fieldName}} is invalid format.' },
  noDataFound: 'No data found',
});
