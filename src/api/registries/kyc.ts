import { mutation, query, texts, values } from '../registry';

const limits = {
  currency: 'text',
  ...values('limitTransactionPerDay', 'limitTransactionPerMonth', 'limitLoadPerDay', 'limitHold'),
  limitTransactionPerYear: 'value',
} as const;

const limitsByLevel = { LEVEL1: limits, LEVEL2: limits } as const;

/** In base64. */
const photo = texts('base64', 'contentType', 'fileName');

export const KycGQL = {
  FindCountriesWithStatesAndCitiesQuery: query('findCountriesWithStatesAndCities', {
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        name: 'text',
        alpha2Code: 'text',
        numericCode: 'value',
        listState: [texts('name', 'alpha2Code')],
      },
    ],
  }),
  InfoResubmitKycQuery: query('getKycInfoByEmail', {
    // It holds all that the member has told of themselves: no answer of it is kept.
    isAlwaysSent: true,
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: {
      ...texts('fullName', 'country', 'idType', 'dob', 'address', 'ssn', 'street', 'zip', 'city'),
      ...texts('state', 'taxState', 'taxCountry', 'ethnicGroup', 'image', 'backImage'),
      gender: 'value',
    },
  }),
  InfoReasonKycQuery: query('infoResubmitKyc', {
    envelope: ['statusCode', 'status', 'message'],
    result: {
      ...texts('englishContent', 'kycStatus', 'spanishContent'),
      ...values('agentRequestDate', 'isRequestAddDoc', 'isResubmit'),
    },
  }),
  GetSupportedMultiCurrenciesQuery: query('getSupportedMultiCurrencies', {
    input: 'GetSupportedMultiCurrenciesInput',
    inputFields: { 'keyword?': 'text' },
    envelope: ['statusCode', 'status', 'message'],
    result: [
      {
        ...texts('name', 'alpha2Code', 'alpha3Code', 'callingCodes', 'regex', 'regexOfJavascript'),
        currency: 'text',
        ...values('id', 'flag', 'favorite', 'order', 'numericCode', 'isDefault'),
      },
    ],
  }),
  GetCitiesAndIslandsByCountryQuery: query('getCitiesAndIslandsByCountry', {
    input: 'GetCitiesAndIslandsByCountryInput',
    inputFields: { id: 'number' },
    envelope: ['statusCode', 'status', 'message'],
    result: [{ name: 'text', id: 'value', countryId: 'value', alpha2Code: 'text' }],
  }),
  KycVerificationMutation: mutation('kycVerification', {
    input: 'KycVerificationInput',
    inputFields: {
      ...texts('dob', 'address', 'country', 'ethnicGroup', 'fullName', 'gender', 'idType', 'ssn'),
      ...texts('state', 'street', 'taxCountry', 'taxState?', 'zip', 'city'),
      'image?': photo,
      'backImage?': photo,
    },
    envelope: ['statusCode', 'status', 'message'],
    result: 'whole',
  }),
  RequestKycByJumioMutation: mutation('requestKYC', {
    input: 'RequestKYCInput',
    inputFields: {},
    envelope: ['statusCode', 'status', 'clientMessage'],
    result: texts('message'),
  }),
  PerformVerifyMutation: mutation('performVerify', {
    input: 'PerformVerifyInput',
    inputFields: { userId: 'number', kycVerificationBean: 'whole' },
    envelope: ['statusCode', 'status', 'message'],
    result: {
      message: 'text',
      ...values('timestamp', 'requestURI', 'httpStatus', 'jumioIdScanReference'),
    },
  }),
  GetCodeOptionDataByOptionTypeQuery: query('getCodeOptionDataByOptionType', {
    input: 'GetCodeOptionDataByOptionTypeInput!',
    inputFields: { optionType: 'text' },
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: [{ optionType: 'value', optionId: 'value', optionData: 'text' }],
  }),
  GetKycIdentificationMethod: query('getKycIdentificationMethod', {
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: texts('method', 'providerCode'),
  }),
  InitiateKycTokenSessionMutation: mutation('initiateKycSession', {
    input: 'InitiateKycSessionInput',
    inputFields: {
      address: texts('line1', 'line2', 'city', 'country', 'postalCode', 'subdivision'),
      dateOfBirth: 'text',
    },
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: texts('token'),
  }),
  FinalizeKycSession: mutation('finalizeKycSession', {
    input: 'FinalizeKycSessionInput',
    inputFields: texts('accountId', 'workflowExecutionId'),
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: 'whole',
  }),
  GetKycLimitInfo: query('getKycLimitInfo', {
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { VP: limitsByLevel, CC: limitsByLevel, SD: limitsByLevel },
  }),
};
