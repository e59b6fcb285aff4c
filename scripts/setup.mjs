import { spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
// As a whole, since old versions of Node lack a part of them and would stop before they are told so.
import os from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import util from 'node:util';
import buildValues from '../buildValues.js';
import './endWithParent.mjs';

// Only what Node itself brings: this runs before anything is installed.
export const root = join(dirname(fileURLToPath(import.meta.url)), '..');

/** What the bundler reads for a finished build; later ones win. */
const environmentFiles = ['.env', '.env.production', '.env.local', '.env.production.local'];

const sources = [
  'src',
  'index.ts',
  'public',
  'package.json',
  'app.config.js',
  'buildValues.js',
  'phoneConfig.js',
  'babel.config.js',
  'metro.config.js',
  ...environmentFiles,
];

export const exportEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Runs a program in TypeScript until it ends, or until this process does. */
const runScript = (program, options) =>
  run(process.execPath, ['--import', './scripts/endWithParent.mjs', '--import', 'tsx', program], options);

export async function serve(program, env) {
  const { code } = await runScript(program, { env, quiet: false });
  process.exit(code);
}

export const fail = message => {
  console.error(message);
  process.exit(1);
};

/** Understands the form ">=20.19 <21 || >=22.12 <27" that package.json uses. */
function isSupported(version, range) {
  const compare = (one, other) => {
    for (const index of [0, 1, 2]) {
      const difference = (one[index] ?? 0) - (other[index] ?? 0);
      if (difference !== 0) return difference;
    }
    return 0;
  };
  const parse = text => text.split('.').map(Number);
  const keeps = rule => {
    const [, sign, limit] = /^(>=|<)(.+)$/.exec(rule);
    const difference = compare(parse(version), parse(limit));
    return sign === '<' ? difference < 0 : difference >= 0;
  };
  return range.split(' || ').some(part => part.split(' ').every(keeps));
}

const changedAt = path => (existsSync(path) ? statSync(path).mtimeMs : 0);

function newestChange(path) {
  if (!existsSync(path)) return 0;
  const { mtimeMs } = statSync(path);
  if (!statSync(path).isDirectory()) return mtimeMs;
  return readdirSync(path).reduce(
    (newest, name) => Math.max(newest, newestChange(join(path, name))),
    mtimeMs,
  );
}

const children = new Set();
let isStopped = false;

for (const signal of ['SIGINT', 'SIGTERM']) {
  process.on(signal, () => {
    isStopped = true;
    // In a terminal the children hear Ctrl-C by themselves; a second signal does no harm.
    for (const child of children) child.kill(signal);
    if (children.size === 0) process.exit(0);
  });
}

/** Runs one command to its end; its output is kept, or shown as it comes. */
export function run(command, args, { env = {}, quiet = true } = {}) {
  return new Promise(resolve => {
    let output = '';
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    });
    children.add(child);
    const keep = chunk => {
      output += chunk;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', error => {
      children.delete(child);
      resolve({ code: 1, output: output + error.message });
    });
    child.on('close', code => {
      children.delete(child);
      if (isStopped && children.size === 0) process.exit(0);
      resolve({ code: code ?? 1, output });
    });
  });
}

async function step(message, command, args, env) {
  console.log(message);
  const { code, output } = await run(command, args, { env });
  if (code !== 0) fail(`${output}\n${command} ${args.join(' ')} failed; the messages above say why.`);
}

export function checkNode() {
  const { engines } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  if (!isSupported(process.versions.node, engines.node)) {
    fail(`Lumora needs Node ${engines.node}, and this is Node ${process.versions.node}.`);
  }
}

/** The bundler would tell it between pages of its own messages, and would not mind a release's values. */
export function checkBuildValues() {
  const own = environmentFiles
    .map(name => join(root, name))
    .filter(existsSync)
    .map(file => util.parseEnv(readFileSync(file, 'utf8')));
  const values = Object.assign({}, ...own, process.env);
  const complaint = buildValues.remoteComplaint(values) ?? buildValues.buildComplaint(values);
  if (complaint) fail(complaint);
}

const installed = join(root, 'node_modules/.package-lock.json');

/** Installs the packages when what decides about them has changed since the last time. */
export async function install() {
  const changes = ['package-lock.json', '.npmrc'].map(name => changedAt(join(root, name)));
  if (changedAt(installed) >= Math.max(...changes)) return;
  await step('Installing the packages…', 'npm', ['ci', '--no-audit', '--no-fund']);
  // npm keeps the time of an unchanged list, which would look outdated for ever.
  utimesSync(installed, new Date(), new Date());
}

/**
 * Draws the sample pictures that are missing. Otherwise the service would draw each when it is first asked for, while
 * everything else waits. Where it cannot, the service says so.
 */
const drawPictures = () =>
  runScript('scripts/drawPictures.ts', { env: { UV_THREADPOOL_SIZE: `${os.availableParallelism()}` } });

/** Exports the application for the browser when its sources have changed since the last time. */
async function exportApplication() {
  const finished = join(root, '.cache/application');
  const builtAt = changedAt(join(finished, 'index.html'));
  const isOutdated = sources.some(name => newestChange(join(root, name)) > builtAt);
  if (!isOutdated && changedAt(installed) <= builtAt) return;
  const startedAt = new Date();
  // Built aside and then moved, so that a failed build leaves the last good one.
  const fresh = '.cache/freshApplication';
  await step(
    'Building the application…',
    'npx',
    ['expo', 'export', '--platform', 'web', '--output-dir', fresh],
    {
      ...exportEnvironment,
      // Anybody can read what a browser build holds.
      INSTAGRAM_CLIENT_SECRET: '',
      MULTIPASS_US_SECRET: '',
      // Every exported value would become a getter, which makes the start slower and the code a sixth larger.
      EXPO_UNSTABLE_LIVE_BINDINGS: '0',
    },
  );
  // What was saved while the bundler ran may be missing in its work.
  utimesSync(join(root, fresh, 'index.html'), startedAt, startedAt);
  rmSync(finished, { recursive: true, force: true });
  renameSync(join(root, fresh), finished);
}

/** Makes what the local service hands out. */
export async function build() {
  await Promise.all([exportApplication(), drawPictures()]);
}
