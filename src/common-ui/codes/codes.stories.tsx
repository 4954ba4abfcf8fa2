import { Box } from '../box';
import { playable } from '../helpers/playable';
import { BarCodeGenerate as PlainBarCodeGenerate, QRCodeGenerate as PlainQRCodeGenerate } from '.';

export default { title: 'Payment/Codes' };

const QRCodeGenerate = playable(PlainQRCodeGenerate, {
  controls: { value: '', size: 100, color: '', disabled: false },
});
const BarCodeGenerate = playable(PlainBarCodeGenerate, {
  controls: {
    value: '',
    format: ['CODE128', 'CODE39', 'EAN13', 'pdf417'],
    text: '',
    maxWidth: 240,
    height: 64,
    lineColor: '',
    background: '',
  },
});

export const QRCode = () => <QRCodeGenerate value="HARBOURCOFFEE0001" size={200} />;
export const ExpiredQRCode = () => <QRCodeGenerate value="HARBOURCOFFEE0001" size={200} disabled />;

export const Code128 = () => (
  <BarCodeGenerate value="GIFT-2041-7733" maxWidth={240} height={64} text="GIFT-2041-7733" />
);
export const Code39 = () => (
  <BarCodeGenerate value="GIFT 2041" format="CODE39" maxWidth={240} height={64} />
);
export const Ean13 = () => (
  <BarCodeGenerate value="5901234123457" format="EAN13" maxWidth={240} height={64} />
);
export const Pdf417 = () => <BarCodeGenerate value="GIFT-2041-7733" format="pdf417" />;

/** What a format can't hold leaves its place empty. */
export const Unencodable = () => (
  <Box center borderWidth={1} padding="4">
    <BarCodeGenerate value="GIFT" format="EAN13" />
  </Box>
);
