// The state of features and of what they share: a line for each slice.
export { paymentSlice } from '@/domain/cards/paymentSlice';
export { chosenCardsSlice } from '@/domain/cards/chosenCards';
export { storeDetailSlice } from '@/domain/merchants/storeSlice';
export { balanceSlice } from '@/domain/points/balanceSlice';
export { homeSlice } from '@/features/home/homeSlice';
export { paymentProductSlice } from '@/domain/orders/cartSlice';
export { shippingSlice } from '@/features/checkout/shippingSlice';
export { buyTicketSlice } from '@/features/tickets/buyer/buyTicketSlice';
export { chatSlice } from '@/features/chat/chatSlice';
export { outboxSlice } from '@/features/chat/outboxSlice';
export { submissionSlice } from '@/features/identity/submissionSlice';
export { friendsSlice } from '@/features/transfer/friendsSlice';
export { nearbySlice } from '@/domain/merchants/nearbySlice';
export { serviceSlice } from '@/features/home/services/serviceSlice';
export { giftCardsSlice } from '@/features/gift-cards/lists/giftCardsSlice';
