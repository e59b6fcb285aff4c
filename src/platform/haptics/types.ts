export type HapticKind = 'selection' | 'impactLight' | 'impactMedium' | 'impactHeavy' | 'notificationError';

export interface Haptics {
  /** Honours the system's setting; a device without haptics vibrates or stays still. */
  trigger(kind: HapticKind): void;
}
