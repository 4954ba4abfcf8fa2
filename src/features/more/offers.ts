export { KYCStatus } from './kycStatus';
