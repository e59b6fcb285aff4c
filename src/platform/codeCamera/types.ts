import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeCameraProps {
  /** False: the preview goes on, but nothing is read. */
  scan: boolean;
  /** Called again and again for as long as a QR code is in view. */
  onCode(text: string): void;
  /** The camera could not be started. */
  onError(): void;
  style?: StyleProp<ViewStyle>;
}

/** The back camera's preview. Codes are read on the device; no picture leaves it. */
export type CodeCamera = ComponentType<CodeCameraProps>;
