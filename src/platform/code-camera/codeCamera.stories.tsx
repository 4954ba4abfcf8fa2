import { CodeCamera } from '.';

export default { title: 'Device/CodeCamera', isScreen: true };

type Props = { isActive: boolean } & Record<'onCode' | 'onError', (text: string) => void> & {
    onReady: () => void;
  };

/** In a browser, `device.holdCode('HARBOURCOFFEE0001')` holds a code in front of the camera. */
export const QRCodes = ({ onCode, onError, ...props }: Props) => (
  <CodeCamera
    {...props}
    kinds={['qr']}
    onCodes={(codes) => codes.forEach(({ value }) => onCode(value))}
    onError={({ message }) => onError(message)}
    style={{ flex: 1, backgroundColor: '#000000' }}
  />
);
QRCodes.controls = { isActive: true };
QRCodes.actions = ['onCode', 'onReady', 'onError'];
