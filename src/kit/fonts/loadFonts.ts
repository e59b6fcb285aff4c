import { loadAsync } from 'expo-font';
import { FONT_FAMILY_GREETINGS } from '@/platform/appConfig';
import { fontFiles } from './fontFiles';

/** Await this before the first screen. The phone itself has the letters that these fonts lack. */
export function loadFonts(): Promise<void> {
  return loadAsync({ ...fontFiles, [FONT_FAMILY_GREETINGS]: require('@/assets/fonts/Vavude.ttf') });
}
