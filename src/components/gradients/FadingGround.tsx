import { LinearGradient } from 'expo-linear-gradient';
import type { FadingGroundProps } from './fadingGroundProps';

export const FadingGround = ({ colors, style }: FadingGroundProps) => (
  <LinearGradient colors={colors} style={style} />
);
