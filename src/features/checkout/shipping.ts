import {
  type AccountInfo,
  DateFormat,
  formatDate,
  regex,
  StandardValidationRules,
  translate as common,
} from '@/core';
import { getInlineMessage } from '@/api';
import type { FormErrors } from '@/common-ui';
import type { BusinessLocation } from '@/domain/merchants/LocationPicker';
import type { ShippingSummary } from '@/domain/orders/ShippingInformation';
import { ownPhone } from '@/domain/profile/ownPhone';
import { translate } from './texts';

export type ShippingType = 'PICKUP' | 'DELIVERY';

/** Who takes the goods. The phone number stands behind its calling code. */
export type Receiver = {
  fullName: string;
  phoneNumber: string;
  callingCodes: string;
  alpha2Code: string;
};
export type DeliveryInformation = Receiver & { address: string; isLeaveAtDoor: boolean };
export type PickupInformation = Receiver & {
  storeLocation?: BusinessLocation;
  /** Its day counts. */
  date?: Date;
  /** Its time of day counts. */
  time?: Date;
  /** Nobody has chosen a time: it is the next that there is, whenever the order is sent. */
  isNext?: boolean;
};

/** How one cart reaches the member, and what was entered for either way. */
export type Shipping = {
  shippingType?: ShippingType;
  deliveryInformation?: DeliveryInformation;
  pickupInformation?: PickupInformation;
};

/** The ways that a merchant offers. */
export type Offered = { isDelivery?: boolean | null; isPickup?: boolean | null };

const { maxLength } = StandardValidationRules.text;
const isBlank = (text: string) => !text.trim();
const isTooLong = (text: string) => text.trim().length > maxLength;

/** With its calling code, as in "+12425550100". */
const isValidPhoneNumber = (text: string): boolean => regex.phoneNumberInput.test(text);

const phoneOf = ({ callingCodes, phoneNumber }: Receiver) => callingCodes + phoneNumber.trim();

const names = {
  fullName: translate('buyProduct.deliveryInformation.fullName'),
  phoneNumber: translate('buyProduct.deliveryInformation.phoneNumber'),
  address: translate('buyProduct.deliveryInformation.address'),
};
const enter = (fieldName: string) => getInlineMessage('standard001', { fieldName });
const isRequired = (fieldName: string) => getInlineMessage('standard070', { fieldName });
const shorten = () => getInlineMessage('standard003', { maxLength });
const wrongPhone = (receiver: Receiver) =>
  !isValidPhoneNumber(phoneOf(receiver)) &&
  getInlineMessage('standard002', { fieldName: names.phoneNumber });

export const deliveryErrors = (delivery: DeliveryInformation): FormErrors<DeliveryInformation> => ({
  fullName: (isBlank(delivery.fullName) || isTooLong(delivery.fullName)) && enter(names.fullName),
  phoneNumber: phoneOf(delivery) ? wrongPhone(delivery) : enter(names.phoneNumber),
  address: isBlank(delivery.address)
    ? enter(names.address)
    : isTooLong(delivery.address) && shorten(),
});

/** In milliseconds. */
const minute = 60_000;
/** How far ahead the first pickup is, and how long one may be late. */
const quarter = 15 * minute;

/** As soon as one can be there, to the minute. */
const next = () => new Date(Math.floor(Date.now() / minute) * minute + quarter);

const isPast = (moment: Date) => moment.getTime() + quarter < Date.now();

function momentOf({ isNext, date = new Date(NaN), time = date }: PickupInformation): Date {
  if (isNext) return next();
  const moment = new Date(date);
  moment.setHours(time.getHours(), time.getMinutes(), 0, 0);
  // An hour comes twice when clocks go back, and nobody can say which one is meant.
  const anHourLater = new Date(moment.getTime() + 60 * minute);
  const comesAgain = anHourLater.getHours() === moment.getHours();
  return comesAgain && isPast(moment) ? anHourLater : moment;
}

const isOver = (pickup: PickupInformation) => isPast(momentOf(pickup));

export const pickupErrors = (pickup: PickupInformation): FormErrors<PickupInformation> => ({
  fullName: isBlank(pickup.fullName)
    ? isRequired(names.fullName)
    : isTooLong(pickup.fullName) && shorten(),
  phoneNumber: isBlank(pickup.phoneNumber) ? isRequired(names.phoneNumber) : wrongPhone(pickup),
  storeLocation: !pickup.storeLocation && isRequired(common('storeLocation')),
  date: !pickup.date && isRequired(common('pickupDate')),
  time:
    (!pickup.time && isRequired(common('pickupTime'))) ||
    (isOver(pickup) && translate('order.pickupTimeOver')),
});

const firstOf = <Form extends object>(errors: FormErrors<Form>) =>
  Object.values<string | false | undefined>(errors).find(Boolean) || undefined;

/** Why goods can't go the way that was chosen: the merchant doesn't offer it, or something is missing for it. */
export function shippingProblem(shipping: Shipping, offered: Offered = {}): string | undefined {
  const { shippingType, deliveryInformation: delivery, pickupInformation: pickup } = shipping;
  if (shippingType === 'DELIVERY' && offered.isDelivery && delivery)
    return firstOf(deliveryErrors(delivery));
  if (shippingType === 'PICKUP' && offered.isPickup && pickup)
    // Its form asks for a store. Where none was entered there, the merchant lists none.
    return firstOf({ ...pickupErrors(pickup), storeLocation: undefined });
  return translate('order.pleaseSelectShippingMethod');
}

/** The member, as the one who takes the goods. */
export const ownReceiver = (account: AccountInfo | undefined): Receiver => ({
  fullName: [account?.fname, account?.lname].filter(Boolean).join(' '),
  ...ownPhone(account),
});

/** At the first of a merchant's stores where it lists any, at the next time that there is. */
export function nextPickup(
  receiver: Receiver,
  storeLocation: BusinessLocation | undefined,
): PickupInformation {
  return { ...receiver, storeLocation, date: next(), time: next(), isNext: true };
}

/** For a form to begin with: what is over has to be chosen anew. */
export function timeOf(pickup: PickupInformation | undefined) {
  if (!pickup || isOver(pickup)) return { date: undefined, time: undefined };
  const moment = momentOf(pickup);
  return pickup.isNext ? { date: moment, time: moment } : {};
}

/** For the member to read. */
export function summaryOf(shipping: Shipping): ShippingSummary | undefined {
  const { shippingType, deliveryInformation: delivery, pickupInformation: pickup } = shipping;
  if (shippingType === 'DELIVERY')
    return (
      delivery && {
        name: delivery.fullName,
        phone: phoneOf(delivery),
        address: delivery.address,
        isLeaveAtDoor: delivery.isLeaveAtDoor,
      }
    );
  return (
    pickup && {
      name: pickup.fullName,
      phone: phoneOf(pickup),
      date: formatDate(momentOf(pickup), `dddd, M/DD/YYYY ${DateFormat.HHMMA}`),
      address: pickup.storeLocation?.businessLocation ?? '',
    }
  );
}

/** For the merchant. */
export function deliveryInfoOf(shipping: Shipping) {
  const { shippingType, deliveryInformation: delivery, pickupInformation: pickup } = shipping;
  if (shippingType === 'DELIVERY' && delivery)
    return {
      receiverName: delivery.fullName,
      receiverPhone: phoneOf(delivery),
      receiverAddress: delivery.address,
      receiveMethod: delivery.isLeaveAtDoor ? 'LEAVE_AT_DOOR' : 'SCAN_QR_CODE',
    };
  if (!pickup) return undefined;
  return {
    receiverName: pickup.fullName,
    receiverPhone: phoneOf(pickup),
    ...pickup.storeLocation,
    deliveryDate: String(momentOf(pickup).getTime() / 1000),
    alpha2Code: pickup.alpha2Code,
  };
}
