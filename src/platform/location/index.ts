import { Accuracy, getCurrentPositionAsync, reverseGeocodeAsync } from 'expo-location';
import type { Location } from './types';

export const location: Location = {
  async currentPosition(timeout) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('No position in time')), timeout);
    });
    try {
      const { coords } = await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.Low }), late]);
      return { latitude: coords.latitude, longitude: coords.longitude };
    } finally {
      clearTimeout(timer);
    }
  },
  async reverseGeocode(position) {
    const places = await reverseGeocodeAsync(position);
    return places.map(({ country, isoCountryCode, city }) => ({
      country: country ?? '',
      countryCode: isoCountryCode ?? '',
      locality: city ?? undefined,
    }));
  },
};
