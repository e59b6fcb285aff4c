import { createServer } from 'node:net';
import { build, checkBuildValues, checkNode, fail, install, run } from './setup.mjs';

/** Browsers look for "localhost" at both addresses, so another program at either would be in the way. */
const hosts = ['127.0.0.1', '::1'];

const tryPort = (port, host) =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', ({ code }) => resolve(code));
    probe.listen(port, host, () => probe.close(() => resolve()));
  });

async function checkPort() {
  const port = Number(process.env.PORT || 4100);
  if (!Number.isInteger(port) || port < 1 || port > 65535) {
    fail(
      `PORT=${process.env.PORT} is no port; take a number from 1 to 65535, for example PORT=4200 npm start`,
    );
  }
  const errors = await Promise.all(hosts.map(host => tryPort(port, host)));
  if (errors.includes('EACCES')) {
    fail(`Port ${port} is kept for the system. Choose another one: PORT=4200 npm start`);
  }
  if (errors.includes('EADDRINUSE')) {
    const other = port > 65000 ? 4200 : port + 100;
    fail(`Port ${port} is in use. Stop the other program or choose another port: PORT=${other} npm start`);
  }
}

checkNode();
checkBuildValues();
await checkPort();
await install();
await build();
const { code } = await run(process.execPath, ['--import', 'tsx', 'service/main.ts'], { quiet: false });
process.exit(code);
