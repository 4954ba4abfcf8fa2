import { File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import { randomUUID } from '../uuid';
import { isWebAddress } from '../web-page/addresses';
import type { PdfProps } from './types';

async function load(uri: string): Promise<File> {
  if (!isWebAddress(uri)) throw new Error('This is no address of a document.');
  return File.downloadFileAsync(uri, new File(Paths.cache, `${randomUUID()}.pdf`));
}

/** Draws a PDF document, which stays on the phone for as long as it is shown. */
export function Pdf({ uri, title, onLoaded, onError }: PdfProps) {
  const [shown, setShown] = useState<string>();
  const onEnd = useEffectEvent((file?: File) => {
    setShown(file?.uri);
    if (file) onLoaded();
    else onError();
  });
  useEffect(() => {
    let isHere = true;
    const loaded = load(uri);
    loaded.then(
      (file) => isHere && onEnd(file),
      () => isHere && onEnd(),
    );
    return () => {
      isHere = false;
      loaded.then((file) => file.delete()).catch(() => undefined);
    };
  }, [uri]);
  return shown ? (
    <View accessibilityLabel={title} style={fill}>
      <PdfRendererView source={shown} onError={onError} style={fill} />
    </View>
  ) : null;
}

const fill = { flex: 1 };
