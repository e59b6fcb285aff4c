import type { ModalProps } from 'react-native';

/** For a window over a screen that turns; an iPhone would otherwise turn back for it. */
export const everyOrientation: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];
