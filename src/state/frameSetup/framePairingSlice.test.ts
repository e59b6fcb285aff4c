/*
 * Takes the pairing reducer through one search: its result, an answer that comes too late, and a
 * frame that goes away. Both later steps start from the state of the completed search.
 */
import * as types from '@/core/actionTypes';
import { framePairing } from './framePairingSlice';

const specs = {
  'K15T-03': { name: 'Canvas', colors: ['white'], photo: { white: 'w.jpg', black: 'b.jpg' } },
  'K09C-01': { name: 'Classic', colors: [], photo: { black: 'c.jpg' } },
  S1: { name: 'Wall', series: 'signage' },
};
const service = (serialNumber: string, model: string, color = '') => ({
  name: `LumoraNSDServer${serialNumber}`,
  txt: { isPaired: 'false', model, color, serialNumber },
});

test('shows the found frames by model and picture, without signage, until they go away', () => {
  // Neither `K15R-03` nor `new` is a key of `specs`, so the expected names rest on `frameSpecOf`
  // finding Canvas and Classic for them. Service 1 reports no color and takes the first of its
  // spec, white.
  const services = [
    service('1', 'K15R-03'),
    service('2', 'K15R-03', 'black'),
    service('3', 'new'),
    service('4', 'S1'),
  ];
  const found = framePairing(undefined, { type: types.FRAME_DISCOVER_SUCCESS, payload: { services, specs } });
  expect(found.meta.loading).toBe(false);
  expect(found.frames.map(({ serial, modelName, photo }) => [serial, modelName, photo])).toEqual([
    ['1', 'Canvas', 'w.jpg'],
    ['2', 'Canvas', 'b.jpg'],
    ['3', 'Classic', 'c.jpg'],
  ]);
  // `toBe` asks for the same object, not an equal one.
  expect(framePairing(found, { type: types.FRAME_DISCOVER_STARTED, payload: { specs } })).toBe(found);
  const gone = { name: 'LumoraNSDServer2' };
  const left = framePairing(found, { type: types.FRAME_DISCOVER_REMOVED, payload: { service: gone } });
  expect(left.frames.map(({ serial }) => serial)).toEqual(['1', '3']);
});
