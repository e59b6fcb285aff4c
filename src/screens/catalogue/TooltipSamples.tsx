/*
 * Draws a button for each side and, while that side is the chosen one, a tooltip next to its
 * button. Top and bottom bubbles get a padding of 50 at both ends, left and right ones get none.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { TooltipTarget } from '@/components/tooltip/TooltipTarget';

/**
 * The const assertion keeps the literal types, so that a side can be passed as targetPosition; a
 * plain string[] would lose them.
 */
const sides = ['left', 'top', 'bottom', 'right'] as const;

/** A press shows the bubble, a touch elsewhere takes it away. */
export function TooltipSamples() {
  // Holds the side whose bubble is open, or undefined for none. Since it is a single value,
  // pressing another button moves the bubble, and two are never open together.
  const [shown, setShown] = useState<string>();
  return (
    <View style={styles.row}>
      {sides.map(side => (
        <View key={side}>
          <ButtonCTA type="tonal" size="small" text={side} onPress={() => setShown(side)} />
          {shown === side && (
            <TooltipTarget
              id={side}
              targetPosition={side}
              text="Assign your albums here."
              paddingStart={side === 'top' || side === 'bottom' ? 50 : 0}
              paddingEnd={side === 'top' || side === 'bottom' ? 50 : 0}
              onPressBackground={() => setShown(undefined)}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
