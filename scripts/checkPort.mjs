import { createServer } from 'node:net';
import { fail } from './setup.mjs';

/** Browsers look for "localhost" at both addresses, so another program at either would be in the way. */
const hosts = ['127.0.0.1', '::1'];

const tryPort = (port, host) =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', ({ code }) => resolve(code));
    probe.listen(port, host, () => probe.close(() => resolve()));
  });

/** The port that PORT names, once it is sure to be free. */
export async function checkPort(command) {
  const port = Number(process.env.PORT || 4100);
  if (!Number.isInteger(port) || port < 1 || port > 65535) {
    fail(
      `PORT=${process.env.PORT} is no port; take a number from 1 to 65535, for example PORT=4200 ${command}`,
    );
  }
  const errors = await Promise.all(hosts.map(host => tryPort(port, host)));
  if (errors.includes('EACCES')) {
    fail(`Port ${port} is kept for the system. Choose another one: PORT=4200 ${command}`);
  }
  if (errors.includes('EADDRINUSE')) {
    const other = port > 65000 ? 4200 : port + 100;
    fail(`Port ${port} is in use. Stop the other program or choose another port: PORT=${other} ${command}`);
  }
  return port;
}
