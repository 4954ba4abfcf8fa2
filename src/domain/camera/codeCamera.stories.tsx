import { useState } from 'react';
import { Text, View } from 'react-native';
import { playable } from '@/common-ui';
import { CodeCamera as PlainCodeCamera } from '@/platform/code-camera';

export default { title: 'Device/CodeCamera', isScreen: true };

const CodeCamera = playable(PlainCodeCamera, { controls: { isActive: true } });

/**
 * Tells what the camera told last. In a browser, `device.holdCode('HARBOURCOFFEE0001')` holds a code in
 * front of it.
 */
export function QRCodes() {
  const [told, setTold] = useState('The camera starts.');
  return (
    <View style={{ flex: 1, backgroundColor: '#000000' }}>
      <CodeCamera
        kinds={['qr']}
        isActive
        onReady={() => setTold('Hold a code in front of the camera.')}
        onCodes={(codes) => setTold(codes.map(({ value }) => value).join('\n'))}
        onError={({ message }) => setTold(message)}
        style={{ flex: 1 }}
      />
      <Text style={{ color: '#ffffff', padding: 16, textAlign: 'center' }}>{told}</Text>
    </View>
  );
}
