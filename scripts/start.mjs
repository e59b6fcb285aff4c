import { spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { createServer } from 'node:net';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

// Only what Node itself brings: this runs before anything is installed.
const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const port = Number(process.env.PORT ?? 4100);
const sources = [
  'src',
  'index.ts',
  'app.config.js',
  'buildValues.js',
  'babel.config.js',
  'metro.config.js',
  'public',
];

const fail = message => {
  console.error(message);
  process.exit(1);
};

/** Understands the form ">=20.19 <25" that package.json uses. */
function isSupported(version, range) {
  const compare = (one, other) => {
    for (const index of [0, 1, 2]) {
      const difference = (one[index] ?? 0) - (other[index] ?? 0);
      if (difference !== 0) return difference;
    }
    return 0;
  };
  const parse = text => text.split('.').map(Number);
  return range.split(/\s+/).every(rule => {
    const [, sign, limit] = /^(>=|<)(.+)$/.exec(rule);
    const difference = compare(parse(version), parse(limit));
    return sign === '<' ? difference < 0 : difference >= 0;
  });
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

let child;
let stopped = false;

for (const signal of ['SIGINT', 'SIGTERM']) {
  process.on(signal, () => {
    stopped = true;
    // In a terminal the child hears Ctrl-C by itself; a second signal does no harm.
    if (child) child.kill(signal);
    else process.exit(0);
  });
}

/** Runs one step to its end; its output is shown only when it fails, unless asked for. */
function run(command, args, { env = {}, quiet = true } = {}) {
  return new Promise(resolve => {
    let output = '';
    child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    });
    const keep = chunk => {
      output += chunk;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', error => {
      output += error.message;
      resolve({ code: 1, output });
    });
    child.on('close', code => {
      child = undefined;
      if (stopped) process.exit(0);
      resolve({ code: code ?? 1, output });
    });
  });
}

async function step(message, command, args, env) {
  console.log(message);
  const { code, output } = await run(command, args, { env });
  if (code !== 0) fail(`${output}\n${command} ${args.join(' ')} failed; the messages above say why.`);
}

const isPortFree = () =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

const { engines } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
if (!isSupported(process.versions.node, engines.node)) {
  fail(`Lumora needs Node ${engines.node}, and this is Node ${process.versions.node}.`);
}
if (!(await isPortFree())) {
  fail(`Port ${port} is in use. Stop the other program or choose another port: PORT=${port + 100} npm start`);
}

const installed = join(root, 'node_modules/.package-lock.json');
if (changedAt(installed) < changedAt(join(root, 'package-lock.json'))) {
  await step('Installing the packages…', 'npm', ['ci', '--no-audit', '--no-fund']);
  // npm keeps the time of an unchanged list, which would look outdated for ever.
  utimesSync(installed, new Date(), new Date());
}

const page = join(root, 'dist/index.html');
if (
  changedAt(page) < Math.max(...sources.map(name => newestChange(join(root, name))), changedAt(installed))
) {
  // Built aside and then moved, so that a failed build leaves the last good one.
  const fresh = '.cache/dist';
  await step(
    'Building the application…',
    'npx',
    ['expo', 'export', '--platform', 'web', '--output-dir', fresh],
    { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  );
  rmSync(join(root, 'dist'), { recursive: true, force: true });
  renameSync(join(root, fresh), join(root, 'dist'));
}

const { code } = await run(process.execPath, ['--import', 'tsx', 'service/main.ts'], { quiet: false });
process.exit(code);
