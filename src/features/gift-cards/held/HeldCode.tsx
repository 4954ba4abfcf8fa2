import type { ComponentProps } from 'react';
import { scaledSize } from '@/core';
import { BarCodeGenerate, QRCodeGenerate } from '@/common-ui';
import type { HeldGiftCardRecord } from '@/domain/gift-cards/giftCardCases';

type Format = ComponentProps<typeof BarCodeGenerate>['format'];

/** As the server names them. */
const barcodes: Partial<Record<string, Format>> = {
  'code-128': 'CODE128',
  'code-39': 'CODE39',
  'ean-13': 'EAN13',
  pdf417: 'pdf417',
};

type Coded = Pick<HeldGiftCardRecord, 'barcodeFormat' | 'cert_barcode_text'>;
type HeldCodeProps = {
  giftCard: Coded;
  /** Its format can't hold it. */
  onError: () => void;
};

const formatOf = ({ barcodeFormat }: Coded) =>
  barcodeFormat === 'QR' ? barcodeFormat : barcodes[barcodeFormat ?? ''];
export const isDrawable = (giftCard: Coded) => !!giftCard.cert_barcode_text && !!formatOf(giftCard);

/** What a till scans. A press shows it as wide as the screen lets it be, for scanners of any age. */
export function HeldCode({ giftCard, onError }: HeldCodeProps) {
  const value = giftCard.cert_barcode_text ?? '';
  const format = formatOf(giftCard);
  return format === 'QR' ? (
    <QRCodeGenerate value={value} size={side} testID="gift_card_code" />
  ) : (
    <BarCodeGenerate
      value={value}
      format={format}
      width={widest}
      maxWidth={widest}
      height={height}
      onError={onError}
      testID="gift_card_code"
    />
  );
}

const widest = scaledSize.scale(240);
const side = scaledSize.verticalScale(164);
const height = scaledSize.verticalScale(64);
