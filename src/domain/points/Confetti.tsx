import {
  type ComponentProps,
  type ReactNode,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getConfettiConfig } from '@/core';
import { later } from '@/common-ui';
import { readPage } from '@/platform/decor-page/readPage';
import { whenIdle } from '@/platform/whenIdle';
import { confetti, confettiOf } from './confetti';

const DecorPage = later(async () => ({
  default: (await import('@/platform/decor-page')).DecorPage,
}));

/** The page's text, read before it is wanted, so that it comes at once. Without it the address will do. */
function usePageText(address: string | null | undefined) {
  const [read, setRead] = useState<{ address: string; text: string }>();
  useEffect(() => {
    if (!address) return undefined;
    const leaving = new AbortController();
    const cancel = whenIdle(() => {
      readPage(address, leaving.signal).then(
        (text) => setRead({ address, text }),
        () => undefined,
      );
    });
    return () => {
      cancel();
      leaving.abort();
    };
  }, [address]);
  return read?.address === address ? read?.text : undefined;
}

/** A text that comes while they fall would start them anew. */
function Falling({ text, ...page }: ComponentProps<typeof DecorPage>) {
  const [atHand] = useState(text);
  return <DecorPage {...page} text={atHand} />;
}

type ConfettiProps = {
  /** Without one it is the place of those that play above every screen. */
  confettiId?: string;
  /** What they fall on. */
  children?: ReactNode;
  testID?: string;
};

/** Where the confetti fall. What lies beneath can be used meanwhile. */
export function Confetti({ confettiId, children, testID = 'confetti' }: ConfettiProps) {
  const { subscribe, isShown: getShown, dismiss } = confettiId ? confettiOf(confettiId) : confetti;
  const isShown = useSyncExternalStore(subscribe, getShown);
  const address = useSelector(getConfettiConfig)?.confettiWebView;
  const text = usePageText(address);
  return (
    <>
      {children}
      {isShown && !!address && (
        <View
          aria-hidden
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
          testID={`${testID}-container`}
        >
          <Falling uri={address} text={text} onOver={dismiss} testID={`${testID}-webview`} />
        </View>
      )}
    </>
  );
}
