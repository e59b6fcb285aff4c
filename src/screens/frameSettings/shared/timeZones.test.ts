import { listedZoneOf } from './timeZones';

const days = ['2027-01-15', '2027-04-15', '2027-10-15'];

test.each([
  ['Europe/Berlin', 'Europe/Berlin'],
  ['Asia/Kolkata', 'Asia/Calcutta'],
  ['Europe/Paris', 'Europe/Amsterdam'],
  ['America/Toronto', 'America/New_York'],
  // Five hours behind all year, unlike New York.
  ['America/Lima', 'America/Bogota'],
  ['Mars/Olympus', 'Pacific/Midway'],
])('a phone in %s gives a new frame the zone %s in winter, spring and autumn', (zone, listed) => {
  const now = jest.spyOn(Date, 'now');
  const found = days.map(day => {
    now.mockReturnValue(Date.parse(day));
    return listedZoneOf(zone);
  });
  expect(found).toEqual(days.map(() => listed));
});
