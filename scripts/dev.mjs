import { checkPort } from './checkPort.mjs';
import { checkBuildValues, checkNode, install, run } from './setup.mjs';

checkNode();
checkBuildValues();
const port = await checkPort('npm run dev');
await install();
const { code } = await run(process.execPath, ['--import', 'tsx', 'scripts/devServer.ts'], {
  env: { PORT: String(port) },
  quiet: false,
});
process.exit(code);
