export { BarCodeGenerate } from './BarCodeGenerate';
export { QRCodeGenerate } from './QRCodeGenerate';
