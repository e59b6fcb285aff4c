import { getCalendars } from 'expo-localization';
import { deviceRegion } from '@/platform/locale';

export const timeZoneName = () => getCalendars()[0].timeZone ?? 'UTC';

export function localeId() {
  const { language = 'en', country } = deviceRegion();
  return country ? `${language}_${country}` : language;
}
