import { playable } from '@/common-ui';
import { shippingInformationMock } from '@/domain/samples';
import { ShippingInformation as PlainInformation } from './ShippingInformation';

export default { title: 'Shopping/ShippingInformation' };

const Information = playable(PlainInformation, {
  controls: { isLeaveAtDoor: false, hideOnPress: false },
});

const none = () => undefined;

export const ShippingInformation = () => (
  <Information shippingInformation={shippingInformationMock} onPress={none} />
);
export const ShippingInformationLeaveAtDoor = () => (
  <Information
    shippingInformation={{ ...shippingInformationMock, date: undefined }}
    isLeaveAtDoor
    onPress={none}
  />
);
export const OnlyRead = () => (
  <Information shippingInformation={shippingInformationMock} hideOnPress />
);
