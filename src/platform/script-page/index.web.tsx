import { useEffect, useEffectEvent, useRef, type CSSProperties } from 'react';
import type { ScriptPageProps } from './types';

export { channel, type ScriptPageProps } from './types';

/** The page has an origin of its own, so that its scripts share nothing with the application. */
export function ScriptPage({ html, title, onMessage }: ScriptPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const onPosted = useEffectEvent(({ source, data }: MessageEvent) => {
    const isOwn = !!source && source === frame.current?.contentWindow;
    if (isOwn && typeof data === 'string') onMessage(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => onPosted(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  return (
    <iframe
      ref={frame}
      title={title}
      sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
      srcDoc={html}
      style={whole}
    />
  );
}

const whole: CSSProperties = { width: '100%', height: '100%', border: 0 };
