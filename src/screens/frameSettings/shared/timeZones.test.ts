import { listedZoneOf } from './timeZones';

const days = ['2027-01-15', '2027-04-15', '2027-10-15'];

test.each([
  ['Europe/Berlin', 'Europe/Berlin'],
  ['Asia/Kolkata', 'Asia/Calcutta'],
  ['Europe/Paris', 'Europe/Amsterdam'],
  ['America/Toronto', 'America/New_York'],
  // Five hours behind all year, unlike New York.
  ['America/Lima', 'America/Bogota'],
  // A quarter of an hour away; the other neighbours are half an hour ahead and a whole one behind.
  ['Asia/Dhaka', 'Asia/Katmandu'],
  ['Australia/Eucla', 'Asia/Seoul'],
  // Half an hour from two, of which one has summer time.
  ['Pacific/Marquesas', 'Pacific/Honolulu'],
  // The other side of the date line shows the same hour.
  ['Pacific/Kiritimati', 'Pacific/Tongatapu'],
  ['Mars/Olympus', 'Pacific/Midway'],
])('a phone in %s gives a new frame the zone %s in winter, spring and autumn', (zone, listed) => {
  const now = jest.spyOn(Date, 'now');
  const found = days.map(day => {
    now.mockReturnValue(Date.parse(day));
    return listedZoneOf(zone);
  });
  expect(found).toEqual(days.map(() => listed));
});
