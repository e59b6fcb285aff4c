import { processColor } from 'react-native';
import { paletteEntry } from '@/kit/theme/colorPalette';

/** The colour that an extra names, by its palette name or its value; undefined when it names none. */
export function cardColor(extra: string | undefined): string | undefined {
  if (!extra) return undefined;
  return paletteEntry(extra) ?? (typeof processColor(extra) === 'number' ? extra : undefined);
}
