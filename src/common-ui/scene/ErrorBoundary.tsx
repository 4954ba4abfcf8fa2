import { Component, type PropsWithChildren } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { translate } from '@/core';
import { crashReporter } from '@/platform/crash-reporter';
import { hideSplash } from '@/platform/splash';

type Props = PropsWithChildren<{
  onFault?: () => void;
  /** In place of drawing it again. */
  onTryAgain?: () => void;
  onBack?: () => void;
  /** What a part of a screen shows. Failing, the part is left out until it shows something else. */
  shows?: unknown;
}>;

const WayOn = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.button} onPress={() => onPress()}>
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/** A drawing that fails leaves the member with a word and a way on, never with an empty screen. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    crashReporter.recordError(error);
    this.props.onFault?.();
    // Before the first screen, it would cover the way on for good.
    void hideSplash();
  }

  override componentDidUpdate({ shows }: Props) {
    if (this.state.hasFailed && shows !== this.props.shows) this.drawAgain();
  }

  drawAgain = () => this.setState({ hasFailed: false });

  override render() {
    const { children, onTryAgain = this.drawAgain, onBack } = this.props;
    if (!this.state.hasFailed) return children;
    if ('shows' in this.props) return null;
    return (
      <View style={styles.page}>
        <Text style={styles.message}>{translate('errorPageLoadIssue')}</Text>
        <WayOn label={translate('btnTryAgain')} onPress={onTryAgain} />
        {onBack && <WayOn label={translate('back')} onPress={onBack} />}
      </View>
    );
  }
}

// Drawn when anything may be broken, so it stands on the toolkit alone. Without a colour of its own, a text
// is white on an Android phone in dark mode.
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: 'white',
  },
  message: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: 'black' },
  button: { minHeight: 44, paddingHorizontal: 24, justifyContent: 'center' },
  label: { fontSize: 16, fontWeight: '600', color: 'black' },
});
