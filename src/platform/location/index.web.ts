import { desk } from '@/platform/desk';
import { deviceInfo } from '@/platform/deviceInfo';
import type { Location, Place, Position } from './types';

// The browser's own position would ask the user and still not tell the country; the region of the language does.
function homePlace(): Position & Place {
  const [, countryCode = 'US'] = deviceInfo.localeId().split('_');
  const country = new Intl.DisplayNames(['en'], { type: 'region' }).of(countryCode) ?? countryCode;
  return { latitude: 0, longitude: 0, country, countryCode };
}

async function place(): Promise<Position & Place> {
  const found = await desk.read('location', homePlace());
  if (!found) throw new Error('No position in time');
  return found;
}

export const location: Location = {
  async currentPosition() {
    const { latitude, longitude } = await place();
    return { latitude, longitude };
  },
  async reverseGeocode() {
    const { country, countryCode, locality } = await place();
    return [{ country, countryCode, locality }];
  },
};
