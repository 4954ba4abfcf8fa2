// One piece for both: what two pieces share comes along with every later screen, and their library is heavy.
export { default as Barcode } from './Barcode';
export { default as QRCode } from './QRCode';
