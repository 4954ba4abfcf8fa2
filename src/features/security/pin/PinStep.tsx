import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckingStatusConst, scaled } from '@/core';
import {
  Container,
  Header,
  InputPin,
  KeyboardNumeric,
  LightTheme,
  Text,
  usePinEntry,
} from '@/common-ui';
import { type TextKey, translate } from '../texts';

type PinStepProps = {
  title: TextKey;
  subTitle: TextKey;
  /** Puts the PIN to work, and tells what is wrong with it. */
  take: Parameters<typeof usePinEntry>[0];
  /** Stands above the keys. */
  children?: ReactNode;
  testID: string;
};

/** One of the steps to a new wallet PIN. */
export function PinStep({ title, subTitle, take, children, testID }: PinStepProps) {
  const { pin, problem, isAtWork, enter } = usePinEntry(take);
  return (
    <Container
      HeaderComponentContainer={Header}
      style={styles.screen}
      hasSpaceGradient={false}
      testID={testID}
    >
      <View style={styles.content}>
        <Text variants="h4" role="heading" textAlignCenter>
          {translate(title)}
        </Text>
        <Text variants="bodyLarge" textAlignCenter color={colors.black60}>
          {translate(subTitle)}
        </Text>
        <View style={styles.entry}>
          <InputPin
            pin={pin}
            checkingStatus={isAtWork ? CheckingStatusConst.checking : undefined}
            testID={`${testID}_dots`}
          />
          <View style={styles.problem}>
            {!!problem && (
              <Text role="alert" variants="body" textAlignCenter color={colors.error}>
                {problem}
              </Text>
            )}
          </View>
          {children}
        </View>
      </View>
      <KeyboardNumeric
        value={pin}
        onChangeText={(typed) => void enter(typed)}
        disabled={isAtWork}
        testID={`${testID}_keypad`}
      />
    </Container>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { flex: 1, gap: scaled(space[2]), padding: scaled(space[4]) },
  entry: { flex: 1, justifyContent: 'center', gap: scaled(space[4]) },
  // What stands around it keeps its place.
  problem: { minHeight: 20 },
});
