import { StyleSheet, View } from 'react-native';
import { CheckingStatusConst, scaled } from '@/core';
import { os } from '@/platform/os';
import { scaleXStyleRTL } from '../helpers/direction';
import { Loading } from '../loading/Loading';
import { Spoken } from '../text/Spoken';
import { LightTheme } from '../theme';
import { translate } from './texts';

type InputPinProps = {
  pin: string;
  pinLength?: number;
  checkingStatus?: (typeof CheckingStatusConst)[keyof typeof CheckingStatusConst];
  /** Stands on the tenant's coloured ground. */
  isOnColor?: boolean;
  testID?: string;
  /** What the dots' identifiers begin with; their position follows. */
  dotID?: string;
};

/** Shows how many digits of a PIN are there, never which. */
export function InputPin({
  pin,
  pinLength = 4,
  checkingStatus,
  isOnColor = false,
  testID = 'input_pin',
  dotID = `${testID}_`,
}: InputPinProps) {
  const isChecking = checkingStatus === CheckingStatusConst.checking;
  const name = isChecking
    ? translate('pinDrawer.checking')
    : translate('pinDrawer.entered', { count: pin.length, length: pinLength });
  return (
    <View
      accessible
      role="status"
      aria-label={name}
      aria-live="polite"
      style={[styles.row, scaleXStyleRTL() === -1 && styles.mirrored]}
      testID={testID}
    >
      {/* Android follows the area itself. */}
      {os() === 'ios' && <Spoken text={pin || isChecking ? name : ''} />}
      {isChecking ? (
        <Loading size="small" testID={`${testID}_loading`} />
      ) : (
        Array.from({ length: pinLength }, (_, position) => (
          <View
            key={position}
            style={[
              styles.dot,
              isOnColor && styles.dotOnColor,
              position < pin.length && (isOnColor ? styles.enteredOnColor : styles.entered),
            ]}
            testID={`${dotID}${position}`}
          />
        ))
      )}
    </View>
  );
}

const { colors, space } = LightTheme;
const side = scaled(space[4]);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: side,
    // The spinner takes no more room than the dots.
    height: scaled(space[6]),
  },
  mirrored: { flexDirection: 'row-reverse' },
  dot: { width: side, height: side, borderRadius: side / 2, backgroundColor: colors.black38 },
  entered: { backgroundColor: colors.primary },
  dotOnColor: { backgroundColor: colors.white38 },
  enteredOnColor: { backgroundColor: colors.white },
});
