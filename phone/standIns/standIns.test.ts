import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { dependencies } from '../../package.json';
import { leftToThePreset, standIns } from './standIns';

const hasNativeCode = (name: string) =>
  ['android', 'ios', 'apple'].some(folder => existsSync(join(__dirname, '../../node_modules', name, folder)));

test('every package with native code has a stand-in, or is known to need none', () => {
  const isCovered = (name: string) =>
    leftToThePreset.includes(name) ||
    Object.keys(standIns).some(module => `${module}/`.startsWith(`${name}/`));
  expect(Object.keys(dependencies).filter(name => hasNativeCode(name) && !isCovered(name))).toEqual([]);
});
