import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { build, checkBuildValues } from '../setup.mjs';

/**
 * Runs every other file of this folder, one after the other, so that none disturbs another. Each prints what it
 * has measured and fails when a limit is broken. "npm run bench savedState" runs only that one.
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
  for (const name of names) {
    console.log(`\n${name}`);
    const { status } = spawnSync(process.execPath, ['--import', 'tsx', join(__dirname, `${name}.ts`)], {
      stdio: 'inherit',
    });
    if (status !== 0) process.exitCode = 1;
  }
}

void main();
