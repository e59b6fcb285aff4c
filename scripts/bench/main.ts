import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { build, checkBuildValues } from '../setup.mjs';

/**
 * Runs every other file of this folder, one after the other, so that none disturbs another. Each prints what it
 * has measured and fails when a limit is broken. Times differ from one browser to the next, so whatever fails runs once
 * more, and counts when it fails again. "npm run bench savedState" runs only that one.
 */
async function main() {
  if (!process.env.LUMORA_DIST) {
    checkBuildValues();
    await build();
  }
  const wanted = process.argv.slice(2);
  const names = readdirSync(__dirname)
    .filter(file => file.endsWith('.ts') && file !== 'main.ts')
    .map(file => file.slice(0, -'.ts'.length))
    .filter(name => wanted.length === 0 || wanted.includes(name));
  const passes = (name: string) => {
    console.log(`\n${name}`);
    const file = join(__dirname, `${name}.ts`);
    return spawnSync(process.execPath, ['--import', 'tsx', file], { stdio: 'inherit' }).status === 0;
  };
  for (const name of names) {
    if (!passes(name) && !passes(name)) process.exitCode = 1;
  }
}

void main();
