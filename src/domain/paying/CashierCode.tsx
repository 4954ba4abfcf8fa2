import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  LightTheme,
  QRCodeGenerate,
  SkeletonPlaceholder,
  Text,
  Touchable,
  useAdjustBrightness,
  useCountdown,
  withIconResizeHOC,
} from '@/common-ui';
import { steadyNow } from '@/platform/clock';
import { translate } from './texts';

type CashierCodeProps = {
  /** `endsAt` is a moment of `steadyNow`; left out where a code has no term. */
  code?: { text: string; endsAt?: number };
  /** Writes the code below, for a cashier who types it. */
  isReadable?: boolean;
  /** Whether a first one is on its way. */
  isAsking?: boolean;
  /** Another one is on its way: nobody scans this any more, and what it says stays until then. */
  isBeingReplaced?: boolean;
  hint?: string;
  /** Asks for a new one, where there is none or this has died. */
  onAskAgain?: () => void;
  testID?: string;
  codeTestID?: string;
};

/**
 * A code that a cashier scans: sharp, at full light, and with its term counted by the clock. A dead one
 * fades, and can't be taken for a living one.
 */
export function CashierCode({
  code,
  isReadable = false,
  isAsking = !code,
  isBeingReplaced = false,
  hint,
  onAskAgain,
  testID = 'cashier_code',
  codeTestID = `${testID}_${isReadable ? 'image' : 'code'}`,
}: CashierCodeProps) {
  const { timer, statusCountdown, handleStart, handleTerminate } = useCountdown('mm:ss');
  useAdjustBrightness();

  const start = useEffectEvent(() => {
    if (code?.endsAt) handleStart(Math.max(0, Math.round((code.endsAt - steadyNow()) / 1000)));
    else handleTerminate();
  });
  useEffect(() => start(), [code?.text, code?.endsAt]);
  const isDead = !!code && statusCountdown === 'END';
  // What can be read has its place from the start.
  const isToBeRead = isReadable && !code && isAsking;

  return (
    <View style={styles.column} testID={testID}>
      <Text variants="bodyLarge" textAlignCenter testID={`${testID}_title`}>
        {hint ?? translate('payment.paymentQr.hintQrCode')}
      </Text>
      {code?.text && !isBeingReplaced ? (
        <QRCodeGenerate value={code.text} size={side} disabled={isDead} testID={codeTestID} />
      ) : (
        <SkeletonPlaceholder enabled={isAsking}>
          <SkeletonPlaceholder.Item width={side} height={side} />
        </SkeletonPlaceholder>
      )}
      {isReadable && !!code && (
        <Text variants="bodyLargeBold" textAlignCenter testID={`${testID}_value`}>
          {code.text}
        </Text>
      )}
      {isToBeRead && (
        <SkeletonPlaceholder>
          <SkeletonPlaceholder.Item width={side} height={LightTheme.lineHeights.body1} />
        </SkeletonPlaceholder>
      )}
      {(code ? !!code.endsAt : !isToBeRead) && (
        <View style={styles.term}>
          {isDead && (
            <Touchable
              onPress={onAskAgain}
              disabled={!onAskAgain}
              style={styles.again}
              testID={`${testID}_expired`}
            >
              <Text variants="bodyLarge" color={colors.error}>
                {translate('payment.paymentQr.expired')}
              </Text>
            </Touchable>
          )}
          {statusCountdown === 'STARTING' && (
            <Text variants="bodyLarge" testID={`${testID}_timer`}>
              {translate('payment.paymentQr.expiredInLbl', { timer })}
            </Text>
          )}
          {(isDead || (!code && !isAsking)) && onAskAgain && (
            <Touchable onPress={onAskAgain} style={styles.again} testID={`${testID}_refresh`}>
              {withIconResizeHOC(components.icons.refresh, { s: 20, color: colors.primary })}
              <Text variants="bodyLargeBold" color={colors.primary}>
                {translate('payment.paymentQr.newCode')}
              </Text>
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

const { colors, components, space } = LightTheme;
const side = scaledSize.verticalScale(200);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: scaled(space[4]) },
  term: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: scaled(space[4]) },
  again: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: scaled(space[1]) },
});
