import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getSessionsEnded, isOffline, sessionsEnded } from '@/api';
import { CheckingStatusConst, scaled } from '@/core';
import { backButton } from '@/platform/back';
import { keyboard } from '@/platform/keyboard';
import { useAskerGone } from '../hooks/useAskerGone';
import { KeyboardNumeric } from '../keypad';
import { Sheet, SheetHeader, type SheetHandle } from '../sheet';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { InputPin } from './InputPin';
import type { PinOpening } from './host';
import { translate } from './texts';

const pinLength = 4;
const { checking, not_check: entering } = CheckingStatusConst;

const problems = {
  wrong: 'pinDrawer.errMessage',
  offline: 'validationMessages.standard017',
} as const;

type PinSheetProps = PinOpening & {
  /** The screen that was in front when it was opened. */
  asker?: string;
  testID: string;
  onGone: () => void;
};

/** One opening of the drawer. The PIN lives in here, for as long as it is entered and at work. */
export function PinSheet({ take, onLeft, asker, onGone, testID }: PinSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  const [pin, setPin] = useState('');
  const [isAtWork, setAtWork] = useState(false);
  // Keys that were pressed before the keypad shows that it's locked are as deaf.
  const hasTaken = useRef(false);
  const [problem, setProblem] = useState<keyof typeof problems>();

  function leave() {
    onLeft();
    sheet.current?.close();
  }

  useEffect(() => {
    keyboard.dismiss();
    sheet.current?.open();
    // While it slides away, what it has led to lies below: a Back for the drawer doesn't leave that unread.
    return backButton.subscribe(() => hasTaken.current);
  }, []);

  const [session] = useState(sessionsEnded);
  const isSessionOver = useSelector(getSessionsEnded) !== session;
  const onSessionOver = useEffectEvent(leave);
  useEffect(() => {
    if (isSessionOver) onSessionOver();
  }, [isSessionOver]);

  // The PIN is for what the screen below shows.
  useAskerGone(asker, () => hasTaken.current || leave());

  async function onChangePin(next: string) {
    if (hasTaken.current) return;
    setPin(next);
    setProblem(undefined);
    if (next.length < pinLength) return;
    if (isOffline()) {
      setPin('');
      setProblem('offline');
      return;
    }
    hasTaken.current = true;
    setAtWork(true);
    if ((await take(next)) === 'done') return sheet.current?.close();
    hasTaken.current = false;
    setAtWork(false);
    setPin('');
    setProblem('wrong');
  }

  return (
    <Sheet
      ref={sheet}
      label={translate('pinDrawer.title')}
      header={
        <SheetHeader
          hasIconClose
          title={translate('pinDrawer.title')}
          onClose={leave}
          testIDs={{ close: `${testID}_close_button` }}
        />
      }
      scrolls={false}
      isDraggable={!isAtWork}
      closesOnBackdrop={!isAtWork}
      onDismiss={onLeft}
      onClosed={onGone}
      testID={testID}
    >
      <View style={styles.entry}>
        <InputPin
          pin={pin}
          pinLength={pinLength}
          checkingStatus={isAtWork ? checking : entering}
          testID={`${testID}_input_pin`}
        />
        <Text
          role="alert"
          variants="body"
          color={LightTheme.colors.error}
          textAlignCenter
          style={styles.problem}
          testID={problem === 'offline' ? `${testID}_validation_message` : undefined}
        >
          {problem && translate(problems[problem])}
        </Text>
      </View>
      <KeyboardNumeric
        value={pin}
        onChangeText={onChangePin}
        maxLength={pinLength}
        disabled={isAtWork}
        testID={`${testID}_keyboard_numeric`}
      />
    </Sheet>
  );
}

const { space, lineHeights } = LightTheme;

const styles = StyleSheet.create({
  entry: {
    paddingTop: scaled(space[4]),
    paddingHorizontal: scaled(space[4]),
    paddingBottom: scaled(space[3]),
    gap: scaled(space[3]),
  },
  // Two lines always have their room, so that the keys never move under a thumb.
  problem: { minHeight: scaled(lineHeights.body2 * 2) },
});
