import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type Outcome, showError } from '@/api';
import { scaled } from '@/core';
import { Container, Content, Header, LightTheme, Panel, useAppear } from '@/common-ui';
import { CashierCode } from '@/domain/paying/CashierCode';

type StoreCodeProps = {
  title: string;
  ask: () => Promise<Outcome<string>>;
  /** Whether the code before can still be scanned while a new one is asked for, and when there is none. */
  isKept?: boolean;
  /** What the code moves money between. */
  children: ReactNode;
  testID: string;
};

/** A code that brings money to one of the member's cards. It's a new one each time the screen is shown. */
export function StoreCode({ title, ask, isKept = false, children, testID }: StoreCodeProps) {
  const [text, setText] = useState('');
  const [isAsking, setAsking] = useState(true);
  async function renew() {
    setAsking(true);
    const outcome = await ask();
    if (outcome.kind === 'overtaken') return;
    if (outcome.kind === 'accepted') setText(outcome.result);
    else {
      if (!isKept) setText('');
      showError(outcome);
    }
    setAsking(false);
  }
  useAppear(renew);
  return (
    <Container HeaderComponentContainer={Header} headerComponentProps={{ title }} testID={testID}>
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <Panel style={styles.panel}>
          <CashierCode
            code={text ? { text } : undefined}
            isReadable
            isAsking={isAsking}
            isBeingReplaced={isAsking && !isKept}
            onAskAgain={() => void renew()}
            testID={`${testID}_qrCode`}
          />
          {children}
        </Panel>
      </Content>
    </Container>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { padding: scaled(sizes.horizontalPadding) },
  panel: { gap: scaled(space[4]), paddingVertical: scaled(space[6]) },
});
