import { playable, VStack } from '@/common-ui';
import { DetailItem as PlainDetailItem } from './DetailItem';

export default { title: 'Transactions/DetailItem' };

const DetailItem = playable(PlainDetailItem, { controls: { value: '', color: '' } });

export const Rows = () => (
  <VStack spacing="3">
    <DetailItem field="transactionId" value="REF-2026-1217-0042" />
    <DetailItem field="from" value="Ann Rolle" />
    <DetailItem field="to" value="The Conch Kitchen and Bakery at Harbour Bay" />
    <DetailItem field="phoneNumber" value="+1 242 555 0100" />
    <DetailItem field="orderId" value="7001" />
  </VStack>
);
