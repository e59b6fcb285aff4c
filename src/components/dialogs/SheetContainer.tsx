import { type ReactNode, useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { SlidingPanel, slide } from '@/kit/modals/SlidingPanel';
import { ModalLayer } from './ModalLayer';

interface SheetContainerProps {
  label: string;
  onDismiss: () => void;
  /** How far from the top edge a finger can take the sheet. */
  grabHeight?: number | undefined;
  children: ReactNode;
}

/** A sheet over the previous screen. */
export function SheetContainer({ label, onDismiss, grabHeight, children }: SheetContainerProps) {
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(1, slide);
  }, [shown]);
  return (
    <ModalLayer label={label} onDismiss={onDismiss} shown={shown} isAtBottom>
      <SlidingPanel shown={shown} onPulledAway={onDismiss} grabHeight={grabHeight}>
        {children}
      </SlidingPanel>
    </ModalLayer>
  );
}
