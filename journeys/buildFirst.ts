import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

/** Builds the application when something has changed; LUMORA_DIST names the folder of another build. */
export default function buildFirst() {
  if (process.env.LUMORA_DIST) return;
  execFileSync(process.execPath, [join(__dirname, '../scripts/build.mjs')], { stdio: 'inherit' });
}
