import { releaseVelocity } from './releaseVelocity';

it('measures the speed of the last moments, and none for a finger that has stopped', () => {
  const trail = [
    { time: 0, x: 0, y: 0 },
    { time: 900, x: 10, y: 0 },
    { time: 949, x: 55, y: 5 },
    { time: 950, x: 60, y: 5 },
  ];
  expect(releaseVelocity(trail, 955)).toEqual({ x: 1000, y: 100 });
  const afterHitch = [trail[0], ...trail.slice(2)].flatMap(point => point ?? []);
  expect(releaseVelocity(afterHitch, 955).x).toBeCloseTo(63, 0);
  expect(releaseVelocity(trail, 1200)).toEqual({ x: 0, y: 0 });
  expect(releaseVelocity(trail.slice(3), 955)).toEqual({ x: 0, y: 0 });
});
