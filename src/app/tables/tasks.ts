// What features do when an action comes by: a line for each function that registers it.
export { forgetTransactionsInDoubt } from '@/domain/transactions/threads';
export { forgetStoredSignIn } from '@/features/biometrics/offers';
export { followChat } from '@/features/chat/offers';
export { dropUnusedPhotos } from '@/features/identity/offers';
export { noteArrivals } from '@/features/push/offers';
export { endInOtherTabs } from '@/features/security/offers';
