import { listedZoneOf } from './timeZones';

test.each([
  ['Europe/Berlin', 'Europe/Berlin'],
  ['Asia/Kolkata', 'Asia/Calcutta'],
  ['Europe/Paris', 'Europe/Amsterdam'],
  ['America/Toronto', 'America/New_York'],
  // Five hours behind all year, unlike New York.
  ['America/Lima', 'America/Bogota'],
  ['Mars/Olympus', 'Pacific/Midway'],
])('a phone in %s gives a new frame the zone %s', (zone, listed) => {
  expect(listedZoneOf(zone)).toBe(listed);
});
