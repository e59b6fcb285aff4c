/*
 * Catches errors thrown while the components below it render and shows a message with a retry
 * button in their place. React first asks for the new state, which switches the output, and then
 * calls `componentDidCatch`, which reports the error. Errors in event handlers or in asynchronous
 * code do not arrive here.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';
import { reportRenderError } from './reportRenderError';

interface ErrorBoundaryProps {
  /** The way out of a screen that fails again and again. */
  onLeave?: (() => void) | undefined;
  children: ReactNode;
}

interface ErrorBoundaryState {
  hasError: boolean;
}

/** Keeps a failure while drawing to this part of the application, and lets the user try again. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false };

  /**
   * React calls this during rendering, so it must stay free of side effects; reporting waits for
   * `componentDidCatch`.
   */
  static getDerivedStateFromError(): ErrorBoundaryState {
    return { hasError: true };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    reportRenderError(error, info, 'ErrorBoundaryComponent');
  }

  override render() {
    const { children, onLeave } = this.props;
    // Retrying clears the flag and mounts the children anew, without their former state. If the
    // cause persists, they throw again and the message returns. Leaving does not clear the flag,
    // so `onLeave` has to take this boundary off the screen.
    if (!this.state.hasError) return children;
    return (
      <View style={styles.area}>
        <NText tl="common.errorOccured" typeScale="heading4" color="grey04" align="center" />
        <ButtonCTA tl="common.retry" size="medium" onPress={() => this.setState({ hasError: false })} />
        {onLeave && <ButtonCTA tl="common.goBack" size="medium" onPress={onLeave} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 40,
    backgroundColor: color.white,
  },
});
