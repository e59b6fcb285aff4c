import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fail, root } from './setup.mjs';

/** Asks "npm run dev" for what a browser gets at the URL that it prints: the desk and the phone, which need no bundle. */
const pages = ['/', '/app/?platform=android', '/app/?platform=ios'];
const LIMIT_MS = 180_000;

const command = spawn(process.execPath, ['scripts/dev.mjs'], {
  cwd: root,
  env: {
    ...process.env,
    // Below the ports that systems hand out, so that nothing else takes it before the bundler runs.
    PORT: String(20_000 + (process.pid % 10_000)),
    // Otherwise the bundler downloads its debugger, in a process that outlives it.
    EXPO_UNSTABLE_HEADLESS: '1',
  },
  stdio: ['ignore', 'pipe', 'inherit'],
});
let output = '';
setTimeout(() => fail(`${output}\n"npm run dev" does not get on.`), LIMIT_MS).unref();

const url = await new Promise(resolve => {
  command.once('close', () => resolve(undefined));
  command.stdout.setEncoding('utf8').on('data', text => {
    output += text;
    const [, printed] = /Lumora runs at (http\S+\d)/.exec(output) ?? [];
    if (printed) resolve(printed);
  });
});
if (!url) fail(`${output}\n"npm run dev" has ended without a URL.`);

for (const page of pages) {
  const { ok, status, headers } = await fetch(url + page);
  const type = headers.get('content-type');
  if (!ok || !type?.startsWith('text/html')) fail(`${url}${page} shows no page: ${status}, ${type}`);
}

command.kill();
// Not before the bundler has ended, too.
await once(command, 'close');
