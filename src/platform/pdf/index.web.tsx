import { useEffect, useEffectEvent, useState, type CSSProperties } from 'react';
import { isWebAddress } from '../web-page/addresses';
import type { PdfProps } from './types';

/** Nothing but a document is shown, whatever the address gives. */
async function load(uri: string, signal: AbortSignal): Promise<string> {
  if (!isWebAddress(uri)) throw new Error('This is no address of a document.');
  const response = await fetch(uri, { signal, credentials: 'same-origin' });
  const content = await response.arrayBuffer();
  const start = new TextDecoder().decode(content.slice(0, 1024));
  if (!response.ok || !start.includes('%PDF-')) throw new Error('This is no document.');
  return URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
}

/** Draws a PDF document with the browser's own viewer. */
export function Pdf({ uri, title, onLoaded, onError }: PdfProps) {
  const [shown, setShown] = useState<string>();
  const onEnd = useEffectEvent((address?: string) => {
    setShown(address);
    if (address) onLoaded();
    else onError();
  });
  useEffect(() => {
    const leaving = new AbortController();
    let address: string | undefined;
    load(uri, leaving.signal).then(
      (loaded) => {
        address = loaded;
        if (leaving.signal.aborted) URL.revokeObjectURL(loaded);
        else onEnd(loaded);
      },
      () => leaving.signal.aborted || onEnd(),
    );
    return () => {
      leaving.abort();
      if (address) URL.revokeObjectURL(address);
    };
  }, [uri]);
  return shown ? <iframe title={title} src={shown} style={whole} /> : null;
}

const whole: CSSProperties = { width: '100%', height: '100%', border: 0 };
