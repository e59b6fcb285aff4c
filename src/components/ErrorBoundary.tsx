import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { crashReports } from '@/platform/crashReports';

interface ErrorBoundaryState {
  hasError: boolean;
}

/** Keeps a failure while drawing to this part of the application, and lets the user try again. */
export class ErrorBoundary extends Component<{ children: ReactNode }, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false };

  static getDerivedStateFromError(): ErrorBoundaryState {
    return { hasError: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    crashReports.setAttributes({
      errorMessage: error.message,
      errorName: error.name,
      errorStack: error.stack ?? '',
      componentStack: componentStack ?? '',
    });
    crashReports.recordError(error, 'ErrorBoundaryComponent');
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={styles.area}>
        <NText tl="common.errorOccured" typeScale="heading4" color="grey04" align="center" />
        <ButtonCTA tl="common.retry" size="medium" onPress={() => this.setState({ hasError: false })} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 40 },
});
