import { type ReactNode, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportTouchOutside, useTooltips } from '@/components/tooltip/tooltipRegistry';
import { lateScreen } from '@/navigation/lateScreen';

const OnboardingOverlay = lateScreen(
  async () => (await import('@/components/tooltip/OnboardingOverlay')).OnboardingOverlay,
);

function LateOverlay() {
  const hasTooltips = useTooltips().length > 0;
  return <Suspense>{hasTooltips && <OnboardingOverlay />}</Suspense>;
}

/** Holds the application, and over it the speech bubbles that point at its controls. */
export function OnboardingTooltip({ children }: { children: ReactNode }) {
  return (
    <>
      <View style={styles.application} onStartShouldSetResponderCapture={reportTouchOutside}>
        {children}
      </View>
      <LateOverlay />
    </>
  );
}

const styles = StyleSheet.create({ application: { flex: 1 } });
