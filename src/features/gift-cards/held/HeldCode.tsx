import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { BarCodeGenerate, LightTheme, QRCodeGenerate, Text } from '@/common-ui';
import type { HeldGiftCardRecord } from '@/domain/discounts/listCases';
import { translate } from '../texts';

type Format = ComponentProps<typeof BarCodeGenerate>['format'];

/** As the server names them. */
const barcodes: Partial<Record<string, Format>> = {
  'code-128': 'CODE128',
  'code-39': 'CODE39',
  'ean-13': 'EAN13',
  pdf417: 'pdf417',
};

type HeldCodeProps = Pick<HeldGiftCardRecord, 'barcodeFormat' | 'cert_barcode_text'>;

/** What a till scans: as wide as the screen lets it be, for scanners of any age. */
export function HeldCode({ barcodeFormat, cert_barcode_text: value }: HeldCodeProps) {
  const format = barcodes[barcodeFormat ?? ''];
  const isDrawn = !!value && (!!format || barcodeFormat === 'QR');
  return (
    <View style={styles.paper}>
      <Text variants="bodyLarge" textAlignCenter>
        {translate('giftCardDetail.showThisCodeToTheCashier')}
      </Text>
      {isDrawn && format && (
        <BarCodeGenerate
          value={value}
          format={format}
          width={widest}
          maxWidth={widest}
          height={height}
          testID="gift_card_code"
        />
      )}
      {isDrawn && !format && <QRCodeGenerate value={value} size={side} testID="gift_card_code" />}
    </View>
  );
}

const { colors, space } = LightTheme;
/** With the code's own light margin. */
const widest = scaledSize.deviceWidth;
const side = widest - 2 * scaled(space[8]);
const height = scaledSize.verticalScale(120);

const styles = StyleSheet.create({
  paper: {
    alignItems: 'center',
    gap: scaled(space[4]),
    paddingVertical: scaled(space[4]),
    backgroundColor: colors.white,
  },
});
