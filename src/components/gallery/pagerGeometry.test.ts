import {
  doubleTapZoom,
  pageAfterSwipe,
  panLimits,
  resistScale,
  restingZoom,
  zoomAround,
} from './pagerGeometry';

const page = { width: 400, height: 800 };
const landscape = { width: 4000, height: 3000 };
const portrait = { width: 3000, height: 6000 };
const middle = { x: 0, y: 0 };

it.each([
  ['a fitted photo stays', landscape, 1, { x: 0, y: 0 }],
  ['only the side that is larger than the page moves', landscape, 2, { x: 200, y: 0 }],
  ['both sides', landscape, 4, { x: 600, y: 200 }],
  ['a picture of unknown size counts as a full page', undefined, 2, { x: 200, y: 400 }],
])('limits a pan: %s', (_, picture, scale, limits) => {
  expect(panLimits(picture, page, scale)).toEqual(limits);
});

it.each([
  ['a flick turns the page', { from: 2, to: 2.1, velocity: 2 }, 3],
  ['a flick turns it before the strip has moved', { from: 2, to: 2, velocity: -2 }, 1],
  ['a slow swipe turns it beyond the half', { from: 2, to: 2.6, velocity: 0.1 }, 3],
  ['a slow swipe below the half returns', { from: 2, to: 2.4, velocity: 0.1 }, 2],
  ['a flick back takes the swipe back', { from: 2, to: 2.7, velocity: -2 }, 2],
  ['a flick while the strip still moves goes on from its goal', { from: 1.6, to: 1.8, velocity: 2 }, 3],
  ['a long drag turns one page only', { from: 2, to: 3.8, velocity: 0 }, 3],
  ['nothing lies behind the last page', { home: 5, from: 5, to: 5.2, velocity: 3 }, 5],
  ['nothing lies before the first page', { home: 0, from: 0, to: -0.2, velocity: -3 }, 0],
])('chooses the page after a swipe: %s', (_, swipe, expected) => {
  expect(pageAfterSwipe({ home: 2, last: 5, ...swipe })).toBe(expected);
});

it.each([
  ['fills the page with a landscape photo', { x: 0, y: 0, scale: 1 }, middle, landscape, [0, 0, 8 / 3]],
  ['doubles a photo that fills the page already', { x: 0, y: 0, scale: 1 }, middle, portrait, [0, 0, 2]],
  ['keeps the tapped point in place', { x: 0, y: 0, scale: 1 }, { x: 50, y: 90 }, portrait, [-50, -90, 2]],
  ['stops at the edge', { x: 0, y: 0, scale: 1 }, { x: -200, y: 0 }, landscape, [1000 / 3, 0, 8 / 3]],
  ['leads back from any zoom', { x: 70, y: 9, scale: 1.5 }, middle, landscape, [0, 0, 1]],
])('a double tap %s', (_, zoom, tapped, picture, [x, y, scale]) => {
  const target = doubleTapZoom(zoom, tapped, picture, page);
  expect(target.x).toBeCloseTo(x ?? 0);
  expect(target.y).toBeCloseTo(y ?? 0);
  expect(target.scale).toBeCloseTo(scale ?? 0);
});

it('keeps what lies between the fingers there, and brings a picture that went too far back', () => {
  const focus = { x: 100, y: -50 };
  const zoomed = zoomAround({ x: 20, y: 10, scale: 1.5 }, focus, 3);
  const under = (zoom: typeof zoomed) => [(focus.x - zoom.x) / zoom.scale, (focus.y - zoom.y) / zoom.scale];
  expect(under(zoomed)).toEqual(under({ x: 20, y: 10, scale: 1.5 }));

  expect(restingZoom({ x: 900, y: 50, scale: 2 }, middle, landscape, page)).toEqual({
    x: 200,
    y: 0,
    scale: 2,
  });
  expect(restingZoom({ x: 30, y: 30, scale: 0.6 }, middle, landscape, page)).toEqual({
    x: 0,
    y: 0,
    scale: 1,
  });
  expect(resistScale(0.01)).toBeGreaterThan(0.4);
  expect(resistScale(40)).toBeLessThan(7);
});
