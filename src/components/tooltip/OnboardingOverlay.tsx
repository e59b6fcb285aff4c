import { StyleSheet, View } from 'react-native';
import { Tooltip } from './Tooltip';
import { useTooltips } from './tooltipRegistry';

/** Lies over the whole application and renders the speech bubbles there, wherever their targets are. */
export function OnboardingOverlay() {
  const tooltips = useTooltips();
  if (tooltips.length === 0) return null;
  return (
    <View style={styles.layer}>
      {tooltips.map(spec => (
        <Tooltip key={spec.id} {...spec} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
