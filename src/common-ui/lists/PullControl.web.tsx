import { useState, type PropsWithChildren } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type RefreshControlProps,
  type ViewStyle,
} from 'react-native';
import { usesKeys } from '@/platform/focus';
import { createPull } from '@/platform/pull';
import { makeTestAttributes } from '../helpers/testAttributes';
import { Loading } from '../loading';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { AppVectorIcons } from '../vector-icons';
import { translate } from './texts';

/** What letting go refreshes after. The badge comes down half as far as the finger. */
const enough = 96;
const side = 40;
const resting = enough / 2;

/** Nothing between the finger and the area can still be scrolled back. */
function isAtTop({ nativeEvent, currentTarget }: GestureResponderEvent): boolean {
  const area = currentTarget as unknown as Element;
  let part = nativeEvent.target as unknown as Element | null;
  while (part && part !== area && part.scrollTop <= 0) part = part.parentElement;
  return part === area;
}

/**
 * A browser has none of its own. Who can't pull finds a button in front of the area, which shows once it has
 * the focus.
 */
export function PullControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  testID,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const [pull] = useState(createPull);
  const [pulled, setPulled] = useState(0);
  const [isFocused, setFocused] = useState(false);

  const lowered = refreshing || isFocused ? resting : Math.min(pulled / 2, resting * 1.5);
  const isReady = lowered >= resting;
  const look: ViewStyle = {
    top: progressViewOffset - side - 4,
    opacity: isReady ? 1 : lowered && 0.6,
    transform: [{ translateY: lowered }, { rotate: `${refreshing ? 0 : pulled * 2}deg` }],
  };

  const hold = pull({
    isFree: (event) => enabled && !refreshing && isAtTop(event),
    onMove: setPulled,
    onEnd(distance) {
      setPulled(0);
      if (distance >= enough) onRefresh?.();
    },
  });
  return (
    <View style={styles.area} {...hold} {...(testID && makeTestAttributes(testID))}>
      <Touchable
        aria-label={translate('lists.refresh')}
        aria-busy={refreshing}
        disabled={!enabled}
        // A focus that a closed popup has given back shows nothing to who doesn't use the keys.
        onFocus={() => setFocused(usesKeys())}
        onBlur={() => setFocused(false)}
        onPress={() => !refreshing && onRefresh?.()}
        style={[styles.badge, !pulled && styles.returning, look]}
      >
        {refreshing ? (
          <Loading size="small" color={colors.primary} />
        ) : (
          <AppVectorIcons name="refresh" size={24} color={colors.primary} />
        )}
      </Touchable>
      {children}
    </View>
  );
}

const { colors, radius, shadows } = LightTheme;

const styles = StyleSheet.create({
  // As a scroll area takes its room. Text that a mouse marks would end the pull.
  area: { flexGrow: 1, flexShrink: 1, overflow: 'hidden', userSelect: 'none' },
  badge: {
    position: 'absolute',
    alignSelf: 'center',
    zIndex: 1,
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.white,
    ...shadows[3],
  },
  returning: { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as ViewStyle,
});
