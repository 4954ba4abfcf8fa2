import { useState } from 'react';
import { Text, View } from 'react-native';
import { CodeCamera } from '.';

export default { title: 'Device/CodeCamera', isScreen: true };

/**
 * Tells what the camera told last. In a browser, `device.holdCode('HARBOURCOFFEE0001')` holds a code in
 * front of it.
 */
export function QRCodes({ isActive = true }) {
  const [told, setTold] = useState('The camera starts.');
  return (
    <View style={{ flex: 1, backgroundColor: '#000000' }}>
      <CodeCamera
        kinds={['qr']}
        isActive={isActive}
        onReady={() => setTold('Hold a code in front of the camera.')}
        onCodes={(codes) => setTold(codes.map(({ value }) => value).join('\n'))}
        onError={({ message }) => setTold(message)}
        style={{ flex: 1 }}
      />
      <Text style={{ color: '#ffffff', padding: 16, textAlign: 'center' }}>{told}</Text>
    </View>
  );
}
QRCodes.controls = { isActive: true };
