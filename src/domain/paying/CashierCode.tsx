import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { QRCodeGenerate } from '@/common-ui/codes';
import { useAdjustBrightness } from '@/common-ui/hooks/useAdjustBrightness';
import { useCountdown } from '@/common-ui/hooks/useCountdown';
import { IconButton } from '@/common-ui/icon-button';
import { SkeletonPlaceholder } from '@/common-ui/loading';
import { Text } from '@/common-ui/text';
import { LightTheme } from '@/common-ui/theme';
import { translate } from './texts';

type CashierCodeProps = {
  /** Nothing while it is being asked for. `endsAt` is a moment of the clock, in milliseconds. */
  code?: { text: string; endsAt: number };
  hint?: string;
  /** Asks for a new one, once this has died. */
  onAskAgain?: () => void;
  testID?: string;
};

/**
 * A code that a cashier scans: sharp, at full light, and with its term counted by the clock. A dead one
 * fades, and can't be taken for a living one.
 */
export function CashierCode({ code, hint, onAskAgain, testID = 'cashier_code' }: CashierCodeProps) {
  const { timer, statusCountdown, handleStart, handleTerminate } = useCountdown('mm:ss');
  useAdjustBrightness();

  const start = useEffectEvent(() => {
    if (code) handleStart(Math.max(0, Math.round((code.endsAt - Date.now()) / 1000)));
    else handleTerminate();
  });
  useEffect(() => start(), [code?.text, code?.endsAt]);
  const isDead = statusCountdown === 'END';

  return (
    <View style={styles.column} testID={testID}>
      <Text variants="bodyLarge" textAlignCenter>
        {hint ?? translate('payment.paymentQr.hintQrCode')}
      </Text>
      {code?.text ? (
        <QRCodeGenerate value={code.text} size={side} disabled={isDead} testID={`${testID}_code`} />
      ) : (
        <SkeletonPlaceholder>
          <SkeletonPlaceholder.Item width={side} height={side} />
        </SkeletonPlaceholder>
      )}
      <View style={styles.term}>
        {isDead ? (
          <>
            <Text
              variants="bodyLarge"
              color={colors.error}
              onPress={onAskAgain}
              testID={`${testID}_expired`}
            >
              {translate('payment.paymentQr.expired')}
            </Text>
            {onAskAgain && (
              <IconButton
                icon="refresh"
                size="small"
                onPress={onAskAgain}
                accessibilityLabel={translate('payment.paymentQr.newCode')}
                testID={`${testID}_refresh`}
              />
            )}
          </>
        ) : (
          statusCountdown === 'STARTING' && (
            <Text variants="bodyLarge" testID={`${testID}_timer`}>
              {translate('payment.paymentQr.expiredInLbl', { timer })}
            </Text>
          )
        )}
      </View>
    </View>
  );
}

const { colors, space } = LightTheme;
const side = scaledSize.verticalScale(200);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: scaled(space[4]) },
  term: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: scaled(space[2]) },
});
