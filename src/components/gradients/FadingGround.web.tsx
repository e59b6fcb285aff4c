import { View, type ViewStyle } from 'react-native';
import type { FadingGroundProps } from './fadingGroundProps';

/** The browser draws it by itself; the package would measure each one and draw it a second time. */
export const FadingGround = ({ colors, style }: FadingGroundProps) => (
  <View style={[style, { backgroundImage: `linear-gradient(${colors.join()})` } as ViewStyle]} />
);
