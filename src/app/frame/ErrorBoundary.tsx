import { Component, type PropsWithChildren } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { translate } from '@/core';
import { crashReporter } from '@/platform/crash-reporter';
import { hideSplash } from '@/platform/splash';

/** A drawing that fails leaves the member with a word and a way on, never with an empty screen. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    crashReporter.recordError(error);
    // Before the first screen, it would cover the way on for good.
    void hideSplash();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.page}>
        <Text style={styles.message}>{translate('errorPageLoadIssue')}</Text>
        <Pressable
          accessibilityRole="button"
          style={styles.button}
          onPress={() => this.setState({ hasFailed: false })}
        >
          <Text style={styles.label}>{translate('btnTryAgain')}</Text>
        </Pressable>
      </View>
    );
  }
}

// Drawn when anything may be broken, so it stands on the toolkit alone.
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  message: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: { minHeight: 44, paddingHorizontal: 24, justifyContent: 'center' },
  label: { fontSize: 16, fontWeight: '600' },
});
