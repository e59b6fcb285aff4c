import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { findChromium } from './findChromium.js';
import { checkBuildValues, checkNode, exportEnvironment, fail, install, root, run } from './setup.mjs';

/**
 * Everything that has to hold before a change is taken. "--quick" leaves out what takes minutes: the phones'
 * code and bundles and the journeys in the browser.
 */
const isQuick = process.argv.includes('--quick');
const totals = { passed: 0, failed: 0 };

function report(name, start, { passed, failed, retried = [] }, output) {
  totals.passed += passed;
  totals.failed += failed;
  const seconds = Math.round((performance.now() - start) / 1000);
  console.log(`${failed > 0 ? '✗' : '✓'} ${name}: ${passed} passed, ${failed} failed in ${seconds} s`);
  for (const title of retried) console.log(`  passed only when repeated: ${title}`);
  // The output also names the screenshots of what fell.
  if (failed + retried.length > 0) console.log(output);
}

async function check(name, command, args, env) {
  const start = performance.now();
  const { code, output } = await run(command, args, { env });
  report(name, start, code === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 }, output);
}

/** Runs a test program that writes its result as JSON; one that dies without a result counts as failed. */
async function suite(name, command, args, file, read, env) {
  const path = join(root, file);
  rmSync(path, { force: true });
  mkdirSync(dirname(path), { recursive: true });
  const start = performance.now();
  const { code, output } = await run(command, args, { env });
  const counts = existsSync(path) ? read(JSON.parse(readFileSync(path, 'utf8'))) : { passed: 0, failed: 0 };
  report(name, start, code !== 0 && counts.failed === 0 ? { ...counts, failed: 1 } : counts, output);
}

const jest = (name, file, ...args) =>
  suite(name, 'npx', ['jest', ...args, '--json', `--outputFile=${file}`], file, results => ({
    passed: results.numPassedTests,
    failed: Math.max(results.numFailedTests, results.numFailedTestSuites),
  }));

/** As root on Debian the browser is installed when it is missing. */
async function findBrowser() {
  const found = findChromium();
  if (found && !existsSync(found)) fail(`CHROMIUM_PATH names ${found}, which does not exist.`);
  if (found) return found;
  if (process.getuid?.() === 0 && (await run('sh', ['-c', 'command -v apt-get'])).code === 0) {
    console.log('Installing Chromium…');
    await run('sh', [
      '-c',
      'apt-get update && apt-get install -y --no-install-recommends chromium-headless-shell',
    ]);
  }
  const installed = findChromium();
  if (!installed)
    fail(
      'The journeys need Chromium or Chrome. Install it, or name it: CHROMIUM_PATH=/path/to/chromium npm test. "npm run check" does without.',
    );
  return installed;
}

/** The journeys that passed only when they were repeated. */
const retriedIn = ({ suites = [], specs = [] }) => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, title }) => `${file}: ${title}`),
  ...suites.flatMap(retriedIn),
];

checkNode();
checkBuildValues();
if (/[()$]/.test(root)) fail('The unit tests fail where "(", ")" or "$" is in the path. Rename the folder.');
await install();
// First, since what comes before the journeys takes minutes.
const browser = isQuick ? undefined : await findBrowser();

await Promise.all([
  check('format and lint', 'npx', ['biome', 'check', '--error-on-warnings']),
  check('types for phones', 'npx', ['tsc', '--noEmit']),
  check('types for the browser', 'npx', ['tsc', '--noEmit', '-p', 'tsconfig.web.json']),
  check('layers', 'npx', ['tsx', 'scripts/checkLayers.ts']),
  check('shape of the saved state', 'npx', ['tsx', 'scripts/checkSavedShape.ts']),
  check('nothing unused', 'npx', ['knip', '--no-progress']),
  // Older versions of npm refuse to install what does not fit together, optional peers included.
  check('packages fit together', 'sh', ['-c', 'npm ls --all --package-lock-only >/dev/null']),
  check('npm run dev', process.execPath, ['scripts/checkDev.mjs']),
]);
await jest('unit tests', '.cache/unit.json');

if (!isQuick) {
  await jest("the phones' code", '.cache/phone.json', '--config=phone/jest.config.js');
  const journeys = (name, file, args, env) =>
    suite(
      name,
      'npx',
      ['playwright', 'test', '--reporter=json,line', ...args],
      file,
      results => {
        const { expected, flaky, unexpected } = results.stats;
        return { passed: expected + flaky, failed: unexpected, retried: retriedIn(results) };
      },
      { CHROMIUM_PATH: browser, PLAYWRIGHT_JSON_OUTPUT_FILE: join(root, file), ...env },
    );
  await journeys('journeys', '.cache/journeys.json', []);
  const bundles = async () => {
    for (const platform of ['android', 'ios']) {
      const args = ['expo', 'export', '--platform', platform, '--output-dir', `.cache/${platform}`];
      await check(`bundle for ${platform}`, 'npx', args, exportEnvironment);
    }
  };
  // The ways that people go most; they leave the processor to the bundler, since they wait for responses.
  const slowLine = ['--grep=@slowLine'];
  await Promise.all([
    bundles(),
    journeys('journeys on a slow line', '.cache/slowJourneys.json', slowLine, { SLOW_LINE: 'new' }),
  ]);
}

console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed > 0 ? 1 : 0);
