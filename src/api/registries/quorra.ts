import { money, mutation, numbers, query, texts, values } from '../registry';
import { listPage, wantedPage } from './records/lists';

const fundedProject = {
  projectName: 'text',
  totalFunded: 'value',
  totalFundedFormatted: 'text',
  percentFunded: 'value',
} as const;

const project = {
  ...texts('name', 'fundingGoalFormatted', 'currentFundingAmountFormatted', 'bannerUrl', 'logoUrl'),
  currency: 'text',
  ...values('id', 'programId', 'status', 'fundingGoal', 'currentFundingAmount', 'startDate'),
  endDate: 'value',
} as const;

export const QuorraGQL = {
  GetDonationSummary: query('getDonationSummary', {
    envelope: ['statusCode', 'status', 'message', 'trace', 'code'],
    result: {
      totalFund: 'value',
      totalFundedFormatted: 'text',
      currency: 'text',
      mostFundedProject1st: fundedProject,
      mostFundedProject2nd: fundedProject,
      mostFundedProject3rd: fundedProject,
      mostFundedProjectOther: fundedProject,
    },
  }),
  GetRunningProjectListing: query('getRunningProjectListing', {
    input: 'QuorraListingInput',
    inputFields: wantedPage,
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: { ...listPage, data: [project] },
  }),
  GetProjectDetail: query('getProjectDetail', {
    input: 'QuorraDetailInput',
    inputFields: { id: 'text' },
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: {
      ...project,
      ...texts('summary', 'location', 'protocolUrl', 'protocolFileName', 'coBenefit'),
      ...texts('programName', 'programLogoUrl', 'ownerName'),
      ...values('latitude', 'longitude'),
      albumUrls: ['text'],
    },
  }),
  VerificationProjectForDonate: query('verificationProjectForDonate', {
    input: 'VerificationProjectForDonateInput',
    inputFields: { id: 'text' },
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: { id: 'value', ownerUserId: 'value', name: 'text' },
    isAlwaysSent: true,
  }),
  PaymentForDonateByQuorra: mutation('paymentForDonateByQuorra', {
    movesMoney: true,
    input: 'PaymentForDonateByQuorraInput',
    inputFields: {
      ...numbers('ownerUserId'),
      ...money('amount'),
      ...texts('cardToken', 'pin', 'projectId', 'projectName'),
    },
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: { amount: 'money', amountFormated: 'text' },
  }),
};
