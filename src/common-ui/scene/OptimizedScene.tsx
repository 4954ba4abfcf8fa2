import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/core';
import { whenIdle } from '@/platform/whenIdle';
import { Loading } from '../loading';

type OptimizedSceneProps = {
  children?: ReactNode;
  /** Fetches what the content needs. False: it can't be shown. */
  onWillMount?: () => Promise<boolean | void>;
  onMounted?: () => void;
  /** Shown meanwhile. */
  LoadingComponent?: ReactNode;
};

/** Lets the way onto a screen come to its end before the heavy part of that screen is drawn. */
export function OptimizedScene({
  children,
  onWillMount,
  onMounted,
  LoadingComponent,
}: OptimizedSceneProps) {
  const [isReady, setReady] = useState(false);

  const prepare = useEffectEvent(async () => (await onWillMount?.()) ?? true);
  const tellMounted = useEffectEvent(() => onMounted?.());
  useEffect(() => {
    let isGone = false;
    const cancel = whenIdle(() => {
      prepare().then(
        (isPrepared) => {
          if (isGone) return;
          setReady(isPrepared);
          tellMounted();
        },
        (error) => logger.error('The scene could not be prepared:', error),
      );
    });
    return () => {
      isGone = true;
      cancel();
    };
  }, []);

  if (isReady) return children;
  return (
    LoadingComponent ?? (
      <View style={styles.middle}>
        <Loading size="small" />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
