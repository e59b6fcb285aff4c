import { createServer } from 'node:net';
import { build, checkNode, fail, install, run } from './setup.mjs';

const port = Number(process.env.PORT ?? 4100);

const isPortFree = () =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

checkNode();
if (!(await isPortFree())) {
  fail(`Port ${port} is in use. Stop the other program or choose another port: PORT=${port + 100} npm start`);
}
await install();
await build();
const { code } = await run(process.execPath, ['--import', 'tsx', 'service/main.ts'], { quiet: false });
process.exit(code);
