import { Accuracy, getCurrentPositionAsync, reverseGeocodeAsync } from 'expo-location';
import type { Location } from './types';

async function inTime<Found>(search: Promise<Found>, timeout: number): Promise<Found> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Not found in time')), timeout);
  });
  try {
    return await Promise.race([search, late]);
  } finally {
    clearTimeout(timer);
  }
}

export const location: Location = {
  async currentPosition(timeout) {
    const { coords } = await inTime(getCurrentPositionAsync({ accuracy: Accuracy.Low }), timeout);
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
  async reverseGeocode(position, timeout) {
    const places = await inTime(reverseGeocodeAsync(position), timeout);
    return places.map(({ country, isoCountryCode, city }) => ({
      country: country ?? '',
      countryCode: isoCountryCode ?? '',
      locality: city ?? undefined,
    }));
  },
};
