/*
 * Walks through the wizard's steps with lists of controls, and checks which page group a list of
 * model features leads to.
 */
import { firstPlace, move, pageGroupOf, type WizardControl } from './wizardSteps';

test.each<[WizardControl[], string]>([
  [['tryIt', 'continue', 'tryIt', 'continue'], '1 2 3 finish'],
  [['notNow', 'notNow'], '2 finish'],
  [['notNow', 'back', 'back'], '2 0 naming'],
  [['notNow', 'tryIt', 'back', 'back', 'back'], '2 3 2 1 0'],
])('%j leads through %s', (controls, expected) => {
  let place = firstPlace;
  // A word instead of a place ends up in the list and leaves `place` alone. 'notNow' jumps from 0
  // to 2, 'back' repeats that jump to 0, and a second 'back' gives 'naming'.
  const visited = controls.map(control => {
    const next = move(place, control);
    if (typeof next === 'string') return next;
    place = next;
    return next.step;
  });
  expect(visited.join(' ')).toBe(expected);
});

test.each([
  [['motion_sensor', 'touch'], 'touch'],
  [['microphone', 'motion_sensor'], 'regular'],
  [['microphone'], 'silver'],
  [undefined, 'regular'],
])('a model with %j gets the %s pages', (features, group) => {
  expect(pageGroupOf(features)).toBe(group);
});
