import { playable } from '@/common-ui';
import { MerchantInfo as PlainMerchantInfo } from './MerchantInfo';

export default { title: 'Paying/MerchantInfo' };

const MerchantInfo = playable(PlainMerchantInfo, {
  controls: { plimName: '', cityName: '', visibleHeader: false },
});

export const InAPayment = () => <MerchantInfo plimName="Harbour Coffee" cityName="Nassau" />;
export const WithHeader = () => (
  <MerchantInfo plimName="Harbour Coffee" cityName="Nassau" visibleHeader />
);
