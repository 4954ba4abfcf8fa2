import { playable, VStack } from '@/common-ui';
import { CodeBox as PlainCodeBox } from '@/domain/paying/CodeBox';
import { HeldCode } from './held/HeldCode';
import { type Redemption, RedemptionHistoryItem } from './history/RedemptionHistoryItem';

export default { title: 'Wallet/HeldGiftCard' };

const CodeBox = playable(PlainCodeBox, { controls: { code: '', pin: '', hasCover: false } });

const nothing = () => undefined;

export const CodeForACashier = () => (
  <VStack spacing="4">
    <CodeBox code="GC-100100-4711" pin="0100" startsCovered onCopy={nothing} testID="gift_card" />
    <CodeBox code="GC-100100-4711" onCopy={nothing} testID="gift_card" />
  </VStack>
);

export const CodeForAScanner = () => (
  <HeldCode
    giftCard={{ barcodeFormat: 'code-128', cert_barcode_text: 'GC-100100-4711' }}
    onError={nothing}
  />
);

const redemption = {
  referenceId: 'REF100',
  transactionDate: '2026-05-11T09:30:00',
  destPlimInfo: { name: 'Harbour Coffee', imageMedium: '/pictures/logo/Harbour%20Coffee.svg' },
  giftCardReportInfo: { giftcardName: 'Harbour Coffee Gift Card' },
  source: { amount: 12.5 },
} as Redemption;

export const Redemptions = () => <RedemptionHistoryItem item={redemption} testID="redemption" />;
