import type { Translate } from '@/i18n/i18n';

/** From west to east. Some names are older spellings, which frames expect as they stand. */
export const timeZones = [
  'Pacific/Midway',
  'Pacific/Honolulu',
  'America/Anchorage',
  'America/Los_Angeles',
  'America/Tijuana',
  'America/Phoenix',
  'America/Chihuahua',
  'America/Denver',
  'America/Costa_Rica',
  'America/Chicago',
  'America/Mexico_City',
  'America/Regina',
  'America/Bogota',
  'America/New_York',
  'America/Caracas',
  'America/Barbados',
  'America/Halifax',
  'America/Manaus',
  'America/Santiago',
  'America/St_Johns',
  'America/Sao_Paulo',
  'America/Argentina/Buenos_Aires',
  'America/Godthab',
  'America/Montevideo',
  'Atlantic/South_Georgia',
  'Atlantic/Azores',
  'Atlantic/Cape_Verde',
  'Africa/Casablanca',
  'Atlantic/Reykjavik',
  'Europe/London',
  'Europe/Dublin',
  'Europe/Amsterdam',
  'Europe/Belgrade',
  'Europe/Berlin',
  'Europe/Brussels',
  'Europe/Rome',
  'Europe/Sarajevo',
  'Europe/Zurich',
  'Africa/Windhoek',
  'Africa/Brazzaville',
  'Asia/Amman',
  'Europe/Athens',
  'Asia/Beirut',
  'Africa/Cairo',
  'Europe/Helsinki',
  'Asia/Jerusalem',
  'Europe/Minsk',
  'Africa/Harare',
  'Asia/Baghdad',
  'Europe/Moscow',
  'Asia/Kuwait',
  'Africa/Nairobi',
  'Asia/Tehran',
  'Asia/Baku',
  'Asia/Tbilisi',
  'Asia/Yerevan',
  'Asia/Dubai',
  'Asia/Kabul',
  'Asia/Karachi',
  'Asia/Oral',
  'Asia/Calcutta',
  'Asia/Colombo',
  'Asia/Katmandu',
  'Asia/Yekaterinburg',
  'Asia/Almaty',
  'Asia/Rangoon',
  'Asia/Bangkok',
  'Asia/Krasnoyarsk',
  'Asia/Shanghai',
  'Asia/Hong_Kong',
  'Asia/Kuala_Lumpur',
  'Australia/Perth',
  'Asia/Taipei',
  'Asia/Irkutsk',
  'Asia/Seoul',
  'Asia/Tokyo',
  'Australia/Adelaide',
  'Australia/Darwin',
  'Asia/Yakutsk',
  'Australia/Brisbane',
  'Australia/Hobart',
  'Australia/Sydney',
  'Pacific/Guam',
  'Asia/Vladivostok',
  'Asia/Magadan',
  'Pacific/Auckland',
  'Pacific/Fiji',
  'Pacific/Majuro',
  'Pacific/Tongatapu',
] as const;

export const timeZoneOptions = (t: Translate) =>
  timeZones.map(value => ({ value, label: t(`frameSettings.timezone.${value}`) }));

/** What phones call the zones that frames know by an older name. */
const olderNames: Record<string, string> = {
  'America/Nuuk': 'America/Godthab',
  'Asia/Kathmandu': 'Asia/Katmandu',
  'Asia/Kolkata': 'Asia/Calcutta',
  'Asia/Yangon': 'Asia/Rangoon',
};

const MONTH_MS = 30 * 24 * 60 * 60 * 1000;

/** Absent for a zone that the phone does not know; an iPhone lacks some of the older names. */
function clockIn(timeZone: string, time: number) {
  try {
    return new Date(time).toLocaleString('en-US', { timeZone });
  } catch {
    return undefined;
  }
}

/**
 * The list has one place for several zones: the best is one whose clocks agree all year, then one that agrees now. With
 * a shift, they agree when they are that far from those of the zone.
 */
function zoneLike(zone: string, shift: number) {
  const agreesAt = (time: number) => {
    const clock = clockIn(zone, time + shift);
    return (listed: string) => clock !== undefined && clockIn(listed, time) === clock;
  };
  const now = Date.now();
  const likeNow = timeZones.filter(agreesAt(now));
  // Summer time lasts longer than half a year, and Morocco leaves it for a month only.
  const later = Array.from({ length: 12 }, (_, month) => agreesAt(now + (month + 1) * MONTH_MS));
  return likeNow.find(listed => later.every(agrees => agrees(listed))) ?? likeNow[0];
}

const QUARTER_MS = 15 * 60 * 1000;

/** Some zones, such as that of Dhaka, have no like in the list. Of two that are equally near, it is the western one. */
function nearestZone(zone: string) {
  for (const quarters of [0, -1, 1, -2, 2, -3, 3, -4, 4]) {
    const found = zoneLike(zone, quarters * QUARTER_MS);
    if (found) return found;
  }
  return undefined;
}

/** The list's name for a phone's zone, or that of the zone with the same or the nearest time. */
export const listedZoneOf = (zone: string) =>
  timeZones.find(listed => listed === (olderNames[zone] ?? zone)) ?? nearestZone(zone) ?? timeZones[0];
