import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { getCountries } from '@/i18n/countryChoices';
import type { CountryName } from '@/i18n/countryTable';
import { analytics } from '@/platform/analytics';
import { location } from '@/platform/location';

/** For the position, and again for what lies there. */
const PATIENCE_MS = 4000;

/**
 * The country in which the device is; rejects when the position or its country cannot be told. Ask for the
 * permission first.
 */
export async function findDeviceCountry(dispatch: Dispatch<Action>): Promise<CountryName> {
  const position = await location.currentPosition(PATIENCE_MS);
  const places = await location.reverseGeocode(position, PATIENCE_MS).catch((error: Error) => {
    analytics.logEvent('geolocation_error', { message: error?.message ?? '' });
    throw error;
  });
  const place = places[0];
  if (!place) {
    analytics.logAction('geolocation_empty');
    throw new Error('No address at this position');
  }
  // The place is named in the device's language, which need not be the one of the application.
  const found = getCountries().find(
    ({ displayName, spellings }) =>
      displayName === place.country || spellings.startsWith(`${place.countryCode} `),
  );
  if (!found) throw new Error('A country that is not offered');
  dispatch({ type: types.SET_DEVICE_GPS_INFO, payload: { ...position, ...place } });
  return found.name;
}
