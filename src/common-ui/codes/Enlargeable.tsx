import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { makeTestAttributes } from '../helpers/testAttributes';
import { IconButton } from '../icon-button';
import { WholeScreen } from '../modal/WholeScreen';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { translate } from './texts';

type EnlargeableProps = {
  children: ReactNode;
  /** What a press shows above every screen. */
  enlarged: ReactNode;
  /** Of the light around it, by which scanners find a code. */
  margin?: number;
  disabled?: boolean;
  testIDs: { button: string; close: string };
};

/** A code that a press shows larger, for a till to scan. */
export function Enlargeable({
  children,
  enlarged,
  margin = usualMargin,
  disabled,
  testIDs,
}: EnlargeableProps) {
  const [isEnlarged, setEnlarged] = useState(false);
  const close = () => setEnlarged(false);
  return (
    <>
      <Touchable
        aria-label={translate('codes.enlarge')}
        disabled={disabled}
        dims={false}
        onPress={() => setEnlarged(true)}
        style={styles.inPlace}
        {...makeTestAttributes(testIDs.button)}
      >
        {children}
      </Touchable>
      {isEnlarged && !disabled && (
        <WholeScreen label={translate('codes.enlarge')} onClose={close} style={styles.screen}>
          <Pressable aria-hidden tabIndex={-1} style={styles.backdrop} onPress={close} />
          <View pointerEvents="none" style={[styles.paper, { padding: margin }]}>
            {enlarged}
          </View>
          <IconButton
            size="large"
            accessibilityLabel={translate('close')}
            icon="close"
            iconColor={colors.white}
            onPress={close}
            style={styles.close}
            testID={testIDs.close}
          />
        </WholeScreen>
      )}
    </>
  );
}

const { colors, radius, space } = LightTheme;
const usualMargin = scaled(space[6]);
/** What the screen has room for. */
export const widestCode = scaledSize.deviceWidth - 2 * usualMargin;

const styles = StyleSheet.create({
  inPlace: { alignSelf: 'center' },
  screen: { alignItems: 'center', justifyContent: 'center', gap: scaled(space[6]) },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black60 },
  paper: { borderRadius: scaled(radius.lg), backgroundColor: colors.white },
  close: { borderWidth: 1, borderColor: colors.white38 },
});
