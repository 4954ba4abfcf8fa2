import { ShippingInformation as Information } from './ShippingInformation';

export default { title: 'Shopping/ShippingInformation' };

const shipping = {
  name: 'Ann Rolle',
  phone: '+12425551001',
  date: 'Wednesday, 3/25/2026 07:00 PM',
  address: '12 Bay Street, Nassau',
};
const none = () => undefined;

export const ShippingInformation = () => (
  <Information shippingInformation={shipping} onPress={none} />
);
export const ShippingInformationLeaveAtDoor = () => (
  <Information
    shippingInformation={{ ...shipping, date: undefined }}
    isLeaveAtDoor
    onPress={none}
  />
);
export const OnlyRead = () => <Information shippingInformation={shipping} hideOnPress />;
