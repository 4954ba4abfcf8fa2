import { useEffect, useEffectEvent, useImperativeHandle, useRef, type CSSProperties } from 'react';
import { originOf } from '../web-page/addresses';
import { rightsOf } from '../web-page/rights';
import { isReached } from './redirect';
import type { LoginPageProps } from './types';

export type { LoginPageHandle, LoginPageProps } from './types';

function addressIn(frame: HTMLIFrameElement | null): string | undefined {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** Shows the identity server's login, and catches where it leads. */
export function LoginPage(props: LoginPageProps) {
  const { ref, address, redirectAddress, title, onEnd, onShown, onMessage } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  // A browser tells nobody how far back a frame's pages go.
  useImperativeHandle(ref, () => ({ goBack: () => false }));

  const onPosted = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isFromFrame = !!source && source === frame.current?.contentWindow;
    if (isFromFrame && origin === originOf(address) && typeof data === 'string') onMessage(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => onPosted(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  function onLoad() {
    const reached = addressIn(frame.current);
    if (reached && isReached(redirectAddress, reached)) onEnd(reached);
    else onShown();
  }
  return (
    <iframe
      ref={frame}
      title={title}
      src={address}
      sandbox={rightsOf(address)}
      onLoad={onLoad}
      style={whole}
    />
  );
}

const whole: CSSProperties = { width: '100%', height: '100%', border: 0 };
